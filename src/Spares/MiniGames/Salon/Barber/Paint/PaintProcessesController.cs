namespace Spares.MiniGames.Salon.Barber.Paint;

/// <summary>The tools for painting on hair by hand. The paint is saved for each doll, under names such as "3_Hair".</summary>
/// <param name="sponge">The sponge, which wipes only while the child holds it.</param>
sealed class PaintProcessesController(int doll, Sponge sponge) : APaintProcessController
{
    public const int Cleaner = 5;

    /// <summary>The most pictures, and the most points, in one stroke.</summary>
    const int MostSpots = 200, MostStars = 50;

    static readonly string[] glitter = ["effects/star", "effects/sparkle", "effects/heart"];

    string ScreenShotName => $"{doll}_Hair";

    /// <summary>The file name for further pictures of the same doll.</summary>
    public string FinalScreenShotName(int index) => $"{doll}/{index}_FinalScreen";

    /// <summary>Chooses a tool by its number. Another number changes nothing.</summary>
    public void SetProcess(int index)
    {
        APaintProcess? next = index switch
        {
            0 => new MattedNailPolishing { Width = 0.5f },
            1 => new SprayPolishing("effects/puff") { Step = 0.12f, Scale = 0.7f, MaxCount = MostSpots, IsTinted = true },
            2 => new StarsSpray(glitter) { Step = 0.5f, MaxCount = MostStars, IsTinted = true },
            3 => new StarsNailPolishing(glitter) { Step = 0.15f, Scale = 0.4f, MaxCount = MostSpots, IsTinted = true },
            4 => new BarberSmudge("effects/puff"),
            Cleaner => new Cleaning { Radius = 40, IsMouseOnSponge = () => sponge.IsHeld },
            _ => null,
        };
        if (next == null) return;
        sponge.Node.Active = index == Cleaner;
        SetProcess(next);
    }

    /// <summary>Loads what was painted the last time.</summary>
    protected override void OnStart()
    {
        using var saved = SavedPicture.Load(ScreenShotName);
        if (saved != null) PaintingTexture!.Surface.Cover(saved);
    }

    protected override void Save()
    {
        using var picture = PaintingTexture!.Surface.Copy();
        SavedPicture.Save(ScreenShotName, picture);
    }
}
