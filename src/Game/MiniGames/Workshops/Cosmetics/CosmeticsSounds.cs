namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>The sounds of the workshop. The files are in assets/sounds/cosmetics.</summary>
static class CosmeticsSounds
{
    public static readonly SoundData
        Mixing = new("cosmetics-mix", AllowMultiple: false, IsLooped: true),
        GlitterDrop = new("cosmetics-glitter", AllowMultiple: false, IsLooped: true),
        ShadowDraw = new("cosmetics-shadow", AllowMultiple: false, IsLooped: true),
        TalcDrop = new("cosmetics-talc", AllowMultiple: false, IsLooped: true),
        InstrumentAppear = new("cosmetics-appear"),
        Splash = new("cosmetics-splash");

    /// <summary>The names of loops that things play themselves.</summary>
    public const string PourMixIntoBowl = "cosmetics-pour", Honey = "cosmetics-honey", Oil = "cosmetics-oil";

    /// <summary>Starts or stops a loop that lasts as long as something happens.</summary>
    public static void Play(this SoundData sound, bool play)
    {
        if (play) AudioLauncher.PlaySound(sound);
        else AudioLauncher.StopSound(sound);
    }
}
