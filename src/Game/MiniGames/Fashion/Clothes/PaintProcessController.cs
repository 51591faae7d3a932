namespace Game.MiniGames.Fashion.Clothes;

/// <summary>Sprays the chosen print in the chosen colour onto the chosen part of the dress.</summary>
sealed class PaintProcessController : APaintProcessController
{
    DressPartController? targetPart;
    Color ground;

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
        Restart();
    }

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
