namespace Common.Characters.GiftBox;

/// <summary>How the last gift box was decorated. The floors show it until the game is closed; 0 is an undecorated part.</summary>
public sealed class TransferSkin
{
    readonly int[] indexes = new int[Enum.GetValues<BoxPart>().Length];

    public int this[BoxPart part] { get => indexes[(int)part]; set => indexes[(int)part] = value; }
}
