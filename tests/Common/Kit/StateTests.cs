using Tests.Engine;

namespace Tests.Common.Kit;

public class StateTests
{
    readonly List<string> told = [];

    [Fact]
    public void A_changer_goes_round()
    {
        var root = Stage.Start().Scene.Root;
        var condition = root.Add<StateChangeConditionBase>();
        var lamps = Enumerable.Range(0, 3).Select(i => root.Add($"Lamp{i}")).ToArray();
        foreach (var lamp in lamps) lamp.Active = false;
        root.Add("Changer").Add(new StateChanger(
            [.. lamps.Select(lamp => new StateElement(condition, lamp.Add(new SetActiveGameObjectsState())))]));
        World.Step(0.02f);
        for (var i = 0; i < 7; i++)
        {
            Assert.Equal(lamps[i % 3], Assert.Single(lamps, lamp => lamp.Active));
            condition.SatisfyCondition();
        }
    }

    [Fact]
    public void Health_ends_once_in_a_life()
    {
        var health = new HealthModel(10);
        health.OnHealthEnded += () => told.Add("dead");
        for (var i = 0; i < 4; i++) health.GetDamage(4);
        Assert.Equal(["dead"], told);
        health.ResetHealth();
        Assert.Equal((10f, 1f, false), (health.CurrentHealth.Value, health.HealthPercent.Value, health.IsDead));
        health.GetDamage(7);
        health.AddHealth(100);
        Assert.Equal(1, health.HealthPercent.Value);
    }
}
