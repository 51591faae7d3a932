namespace Game.MiniGames.Fashion.Clothes;

/// <summary>Sprays the chosen print in the chosen colour onto the chosen part of the dress.</summary>
sealed class PaintProcessController : APaintProcessController
{
    /// <summary>
    /// How long a child sprays an unfinished part beside the chosen one before it is chosen itself: once the other is finished, and
    /// before. A slip over the edge is shorter.
    /// </summary>
    const float Insists = 0.4f, InsistsMore = 1.2f;

    DressPartController? targetPart;
    Color ground;
    float beside;

    /// <summary>The chosen part, while a stroke that began beside the dress hasn't come to it yet.</summary>
    DressPartController? goal;

    public required SprayController Spray { get; init; }

    public Print LastPrint { get; private set; } = Print.All[0];

    public DressPartController? TargetPart => targetPart;

    /// <summary>Chooses a print in its own colours.</summary>
    public void ChoosePrint(Print print)
    {
        LastPrint = print;
        ChooseColor(print.MainColor);
    }

    /// <summary>Gives the print another ground.</summary>
    public void ChooseColor(Color color)
    {
        ground = color;
        Spray.SetSpray(LastPrint, color);
        if (PulledOnto is { } part) part.Press(); // which begins anew there
        else Restart();
    }

    /// <summary>The part that gets the print or colour that is let go now; null if that is the chosen part, or beside the dress.</summary>
    DressPartController? PulledOnto =>
        targetPart != null && PartAt(Camera.Main!.ToWorld(Pointer.Position)) is { } part && part != targetPart ? part : null;

    /// <summary>Lets the spray work on this part from now on.</summary>
    public void InitProcess(DressPartController part)
    {
        if (part == targetPart) return;
        targetPart = part;
        Restart();
    }

    /// <summary>Goes on with the part that the child presses now: whoever rubs the next part needn't choose it first.</summary>
    public void GoOnWith(DressPartController pressed)
    {
        if (targetPart != null) InitProcess(pressed);
    }

    protected override void OnCreate() => startPaint += () => goal = Spray.IsHeld ? null : targetPart;

    /// <summary>
    /// Lets a stroke from beside the dress spray the parts that it comes to, as if the child had pressed there. On the chosen part it stays,
    /// and what looks done takes nothing on the way there.
    /// </summary>
    protected override void Follow(Vector2 from, Vector2 finger)
    {
        const float step = 0.2f;
        var steps = MathF.Ceiling(Vector2.Distance(from, finger) / step);
        for (var i = 1; i <= steps && goal is { } chosen; i++)
        {
            var at = Vector2.Lerp(from, finger, i / steps);
            if (PartAt(at) is { } part && !(part == chosen ? part.TextureController.IsFinished : part.IsCovered)
                && (part != targetPart || !Spray.IsHeld))
            {
                GoTo(part, at);
                goal = part == chosen ? null : chosen;
            }
            Process?.Process(at);
        }
        var next = PartAt(finger) is { IsDone: false } other && other != targetPart ? other : null;
        beside = next != null ? beside + Time.Delta : 0;
        if (beside > (targetPart!.TextureController.IsFinished ? Insists : InsistsMore)) GoTo(next!, finger);
        base.Follow(from, finger);
    }

    void GoTo(DressPartController part, Vector2 at)
    {
        part.Press();
        Spray.ComeToFinger();
        Press(at);
    }

    static DressPartController? PartAt(Vector2 world) =>
        Physics.At(world, 1 << Layer).Select(hit => hit.Node.Get<DressPartController>()).FirstOrDefault(part => part != null);

    void Restart()
    {
        if (targetPart == null) return;
        FinishProcess();
        targetPart.RestartTexture(LastPrint, ground);
        PaintingTexture = targetPart.TextureController;
        SetProcess(new Dress(Spray, targetPart));
    }

    /// <summary>Does nothing: the dress itself is kept, with all its colours, until its photo is taken.</summary>
    protected override void Save() { }
}
