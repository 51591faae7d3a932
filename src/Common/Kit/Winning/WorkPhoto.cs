namespace Common.Kit.Winning;

/// <summary>A photo of what the child has made. The win panel shows it instead of a 0 where a game has paid nothing.</summary>
sealed class WorkPhoto : Component
{
    const float Tilt = -3, Rim = 18, Closeness = 0.8f;

    static readonly Vector2 size = new(416, 262);

    Picture? picture;

    /// <summary>Photographs what is seen at this moment, and lets the photo pop up when it is ready.</summary>
    public static async Task AddTo(Node panel, Vector2 at)
    {
        if (Camera.Main is not { } camera) return;
        var lens = panel.Scene!.Root.Add("Lens", camera.Node.WorldPosition)
            .Add(new Camera { Enabled = false, Size = Closeness * camera.Size, Layers = camera.Layers });
        var photo = lens.CaptureAsync((int)size.X, (int)size.Y);
        lens.Node.Destroy();
        var picture = await photo;
        var card = panel.AddImage("ui/panels/card", at, size + new Vector2(2 * Rim), name: "Work");
        card.Node.AddImage(picture, size: size);
        card.Node.Add(new WorkPhoto { picture = picture });
        card.Node.Rotation = Tilt;
        card.Node.ScaleTo(1, 0.4f).From(default(Vector2)).With(Ease.OutBack).InRealTime();
    }

    protected override void OnDestroy() => picture?.Dispose();
}
