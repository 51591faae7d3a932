namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>The names under which the pictures of a doll's nails are saved.</summary>
sealed class PaintScreenSaverController(int doll)
{
    const int Nails = 5;

    /// <param name="nail">The nail's index; 0 is the thumb.</param>
    public string ScreenShotName(int nail) => $"{doll}_Nail_{nail + 1}";

    /// <summary>Returns the name of the nail's picture on the doll herself.</summary>
    public string ScreenShotNameSkeletal(int nail) => $"{doll}/Nail_{nail + 1}_Skeletal";

    public string FinalScreenShotName(int index) => $"{doll}/{index}_FinalScreen";

    /// <summary>Gives all nails the saved look that this one has on the doll, if there is one.</summary>
    public void RewriteSpritesDataForSkeletal(int nail)
    {
        using var kept = SavedPicture.Load(ScreenShotNameSkeletal(nail));
        if (kept == null) return;
        SavedPicture.Save([.. Enumerable.Range(0, Nails).Select(ScreenShotName)], kept);
    }
}
