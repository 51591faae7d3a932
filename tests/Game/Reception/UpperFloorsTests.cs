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
        var child = new TirelessChild(new HeadlessHost(1600, 900).Enter(floor).Run(0.5f), floor);
        child.Play(15);
        for (var more = 0; child.WishesMet < 2 && more < 6; more++) child.Play(5); // some days, hardly anybody wishes for what is near
        Assert.Empty(child.Errors);
        Assert.True(child.Stuck.Count == 0, string.Join("\n", child.Stuck));
        Assert.InRange(child.WishesMet, 2, int.MaxValue);
    }
}
