using Game.Reception.Hub;

namespace Tests.Game.Reception;

public class CompanyTests
{
    [Theory]
    [InlineData("ReceptionFloor_1")]
    [InlineData("ReceptionFloor_2")]
    [InlineData("ReceptionFloor_3")]
    [InlineData("ReceptionFloor_4")]
    [InlineData("ReceptionFloor_Roof")]
    public void Whoever_opens_a_floor_soon_sees_several_dolls_and_hardly_ever_a_single_one(string floor)
    {
        const int seconds = 180, soon = 10;
        var seen = "";
        for (var seed = 1; seed <= 2; seed++)
        {
            var host = new HeadlessHost(seed: seed).Enter(floor);
            var start = seen.Length;
            for (var second = 0; second < seconds; second++)
            {
                host.Run(1);
                seen += ScriptsController.Instance!.floorController.GetAllDolls().Count(doll => Camera.Main!.View.Contains(doll.Node.WorldPosition));
            }
            Assert.Contains(seen[start..(start + soon)], count => count > '1');
        }
        Assert.DoesNotContain('0', seen);
        Assert.True(seen.Count(count => count == '1') <= 0.1f * seen.Length, seen);
    }
}
