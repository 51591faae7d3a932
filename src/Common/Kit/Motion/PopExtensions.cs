namespace Common.Kit.Motion;

public static class PopExtensions
{
    /// <summary>Lets a thing that is no longer needed vanish with a pop.</summary>
    public static async Task PopAway(this Node node)
    {
        AudioController.PlaySound("SFX_pop_3");
        await node.ScaleTo(0, 0.35f).With(Ease.InBack);
        node.Active = false;
    }
}
