using Game.MiniGames.Pool.Sauna.Tools;

namespace Game.MiniGames.Pool.Sauna.Activities;

/// <summary>Drops the stone among the others, where it sinks in; a new one appears in the basket.</summary>
sealed class StoneToBake(Tool stone, Stove stove) : ToolActivity(stone, InteractiveType.Bake, "sfx_throwing_stone")
{
    protected override void Begin() => Tool.Drop();

    protected override async Task Play()
    {
        Tool.SortingOrder = SaunaScene.Layers.Stove + 5; // behind the stove's rail
        Node.TurnTo(-25, 0.5f);
        await Node.JumpTo(Node.Parent!.FromWorld(stove.Stones + new Vector2(0, 0.35f)), 0.9f, 1, 0.42f);
        Particles.Show(Effects.Crumbs with { Colors = [Color.Hex("#FFB347"), Color.Hex("#FF7A4A")] }, stove.Stones,
            order: SaunaScene.Layers.Cloud);
        stove.Node.PunchScale(new Vector2(0.012f, -0.016f), 0.35f, 3);
        await Node.MoveBy(new(0, -0.5f), 0.4f);
    }

    protected override void End()
    {
        Tool.Renew();
        Node.Rotation = 0;
        Node.PunchScale(0.14f, 0.4f, 2);
    }
}
