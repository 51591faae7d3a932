using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Tests.Game.Reception;

public class CrowdTests
{
    [Theory, MemberData(nameof(ArrivalTests.Floors), MemberType = typeof(ArrivalTests))]
    public void Dolls_hardly_ever_hide_each_other(Scenes floor)
    {
        const int seconds = 60, crowds = 12;
        var hidden = 0;
        for (var seed = 1; seed <= crowds; seed++)
        {
            var host = new HeadlessHost(seed: seed).Start(floor.ToString());
            for (var i = 0; i < 2 * seconds; i++)
            {
                var dolls = ScriptsController.Instance!.floorController.GetAllDolls();
                if (dolls.Exists(doll => dolls.Exists(other => other != doll && Covers(other, doll)))) hidden++;
                host.Run(0.5f);
            }
        }
        Assert.True(hidden <= 0.08f * crowds * 2 * seconds, $"dolls hide each other in {hidden} glances: do they have room to pass?");
    }

    /// <summary>Whether one doll covers more than a third of another.</summary>
    static bool Covers(PersonageController front, PersonageController doll)
    {
        const float width = 1.2f, height = 3.1f;
        var apart = Vector2.Abs(front.Node.WorldPosition - doll.Node.WorldPosition);
        return apart.X < width && apart.Y < height && (1 - apart.X / width) * (1 - apart.Y / height) > 0.35f;
    }
}
