namespace Game.MainMenu;

/// <summary>
/// Keeps the whole picture on screens of any shape, standing on the lower edge, and lets its layers follow the pointer a little.
/// </summary>
sealed class MenuView : Component
{
    const float FollowSeconds = 0.5f;

    readonly List<(Node Node, float Reach)> layers = [];
    float look;

    public required Camera Camera { get; init; }
    public required Node Sky { get; init; }

    /// <param name="reach">How far the layer moves at most, in pixels of the picture; near layers move farther.</param>
    public Node AddLayer(string name, float reach)
    {
        var layer = Node.Add(name);
        layers.Add((layer, reach / 100));
        return layer;
    }

    protected override void OnEnable()
    {
        Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisable() => Screen.Resized -= Fit;

    void Fit()
    {
        Camera.Size = Camera.SizeFor(MenuArt.Size);
        Camera.Node.Position = new(0, Camera.Size);
        FitSky();
    }

    /// <summary>The sky covers all that the camera sees when it shows the whole picture.</summary>
    public void FitSky()
    {
        var height = Camera.SizeFor(MenuArt.Size) * 2;
        var view = new Vector2(height * Screen.Aspect, height);
        Sky.Scale = new(MathF.Max((view.X + 0.2f) / MenuArt.Width, view.Y / MenuArt.Height));
        Sky.Position = new(0, view.Y - MenuArt.Height * Sky.Scale.Y);
    }

    protected override void OnUpdate()
    {
        var target = Math.Clamp(Pointer.Position.X / Screen.Width * 2 - 1, -1, 1);
        look += (target - look) * Math.Min(1, Time.Delta / FollowSeconds);
        foreach (var (layer, reach) in layers) layer.X = -look * reach;
    }
}
