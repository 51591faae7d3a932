namespace Tests.Game.Reception;

public class UpperFloorsTests
{
    [Theory]
    [InlineData("ReceptionFloor_2")]
    [InlineData("ReceptionFloor_3")]
    [InlineData("ReceptionFloor_4")]
    [InlineData("ReceptionFloor_Roof")]
    public void A_tireless_child_leaves_nobody_stuck(string floor)
    {
        var child = new TirelessChild(new HeadlessHost(1600, 900).Start(floor).Run(0.5f), floor);
        child.Play(15);
        Assert.Empty(child.Errors);
        Assert.True(child.Stuck.Count == 0, string.Join("\n", child.Stuck));
        Assert.InRange(child.WishesMet, Math.Max(3, child.WishesTried * 3 / 4), int.MaxValue);
    }
}
