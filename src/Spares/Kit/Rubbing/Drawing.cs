namespace Spares.Kit.Rubbing;

/// <summary>
/// A hidden picture that the finger rubs free, with a ragged rim. When enough of it can be seen, the finished picture fades in. The scene
/// calls <see cref="CheckPosition"/> while something rubs, and <see cref="CheckProgress"/> to see whether it is finished.
/// </summary>
/// <param name="hidden">The picture that the finger uncovers.</param>
/// <param name="final">The picture that fades in at the end.</param>
public sealed class Drawing(Picture hidden, Picture final) : Component
{
    const int MostRagged = 20;
    const float FadeSeconds = 2;

    Sprite originalBGImage = null!;
    PaintingTexture texture = null!;

    /// <summary>The radius of the rubbed spot, in pixels of the picture.</summary>
    public int Radius { get; init; } = 60;

    /// <summary>The share that has to be uncovered, in percent.</summary>
    public float ErasePercent { get; init; } = 70;

    public int SortingOrder { get; init; }

    /// <summary>The outline that shows the shape before it is uncovered. It is visible while the pen is held.</summary>
    public Node? Contur { get; init; }

    public CustomPen? Pen { get; init; }

    public bool Completed { get; private set; }

    public event Action? OnComplete;

    /// <summary>The uncovered share in percent.</summary>
    public float GetPercent => texture.Progress * ErasePercent;

    protected override void OnCreate()
    {
        texture = Node.Add("Rubbed").Add(new PaintingTexture { FinishShare = ErasePercent / 100 });
        texture.Node.Add(new Sprite { SortingOrder = SortingOrder });
        texture.SetColorMas(hidden);
        originalBGImage = Node.Add("Final").Add(new Sprite(final, SortingOrder + 1) { Tint = Color.Clear });
        if (Pen == null || Contur == null) return;
        Contur.Active = false;
        Pen.OnMouseDownEvent += () => Contur.Active = !Completed;
        Pen.OnMouseUpEvent += () => Contur.Active = false;
    }

    /// <summary>Shows the drawing, and its pen if there is something left to rub.</summary>
    public void Show()
    {
        Node.Active = true;
        Pen?.Deactivate(!Completed);
    }

    public void Hide() => Node.Active = false;

    /// <summary>Rubs at a place of the world.</summary>
    /// <returns>False if the place isn't on the picture, or can't be seen.</returns>
    public bool CheckPosition(Vector2 world)
    {
        var place = Vector2.Abs(texture.Node.FromWorld(world)) * 200;
        if (Camera.Main?.View.Contains(world) != true || place.X > hidden.Size.X || place.Y > hidden.Size.Y) return false;
        texture.Radius = Radius - Chance.Range(1, MostRagged);
        if (texture.Radius <= 0) return true;
        texture.EndStroke();
        texture.ChangeTextureForPainting(world);
        return true;
    }

    /// <summary>Finishes the drawing, once, if enough is uncovered.</summary>
    public void CheckProgress()
    {
        if (Completed || !texture.IsFinished) return;
        Completed = true;
        Finish();
        Pen?.Hide();
        OnComplete?.Invoke();
    }

    /// <summary>Shows the finished picture.</summary>
    public void Finish()
    {
        texture.Node.Active = false;
        if (Contur != null) Contur.Active = false;
        originalBGImage.FadeTo(1, FadeSeconds).From(0).With(Ease.Linear);
    }
}
