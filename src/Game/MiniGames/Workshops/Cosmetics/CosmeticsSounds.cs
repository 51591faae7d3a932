namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>What is heard in the workshop. The names' sounds stand in assets/sounds/cosmetics.</summary>
static class CosmeticsSounds
{
    public static readonly SoundData
        Mixing = new("cosmetics-mix", AllowMultiple: false, IsLooped: true),
        GlitterDrop = new("cosmetics-glitter", AllowMultiple: false, IsLooped: true),
        ShadowDraw = new("cosmetics-shadow", AllowMultiple: false, IsLooped: true),
        TalcDrop = new("cosmetics-talc", AllowMultiple: false, IsLooped: true),
        InstrumentAppear = new("cosmetics-appear"),
        Splash = new("cosmetics-splash");

    /// <summary>For things that play their loops themselves.</summary>
    public const string PourMixIntoBowl = "cosmetics-pour", Honey = "cosmetics-honey", Oil = "cosmetics-oil";

    /// <summary>A loop that is to be heard while something lasts.</summary>
    public static void Play(this SoundData sound, bool play)
    {
        if (play) AudioLauncher.PlaySound(sound);
        else AudioLauncher.StopSound(sound);
    }
}
