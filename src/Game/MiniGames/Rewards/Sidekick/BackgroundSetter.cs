namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>
/// Loads the picture behind the machines from a content pack. Until it is loaded, and if it is missing, the background has a plain colour.
/// </summary>
sealed class BackgroundSetter : Component
{
    const float AppearSeconds = 0.25f;

    readonly CancellationTokenSource leaving = new();
    Picture? picture;

    public required Image _image { get; init; }
    public required (string Pack, string Picture) _spriteAssetReference { get; init; }

    protected override void OnCreate() => _image.Tint = Color.White.WithAlpha(0);

    protected override void OnStart() => Run(Load);

    async Task Load()
    {
        var (name, art) = _spriteAssetReference;
        if (ContentPack.All.FirstOrDefault(pack => pack.Name == name) is not { } pack) return;
        if (!pack.IsOpen && !await pack.Load(leaving.Token, _ => { }) || !Picture.Exists(art)) return;
        picture = Picture.Load(art);
        await Delay.Until(() => picture.IsReady);
        if (picture.IsBroken) return;
        _image.Picture = picture;
        _image.GoOnAtBothSides();
        foreach (var part in Node.AllBelow<Image>()) part.FadeTo(1, AppearSeconds).From(0);
    }

    protected override void OnDestroy()
    {
        leaving.Cancel();
        picture?.GiveBack();
    }
}
