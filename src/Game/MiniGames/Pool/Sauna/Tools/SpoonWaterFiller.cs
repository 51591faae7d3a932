namespace Game.MiniGames.Pool.Sauna.Tools;

/// <summary>The water in the ladle: its picture, and whether there is any.</summary>
sealed class SpoonWaterFiller
{
    readonly Sprite water;

    public SpoonWaterFiller(Sprite water)
    {
        this.water = water;
        SetWaterView(false);
    }

    public bool IsFilled { get; private set; }

    public void SetWaterView(bool show) => water.Node.Active = show;

    public void SetFilledState(bool filled) => IsFilled = filled;
}
