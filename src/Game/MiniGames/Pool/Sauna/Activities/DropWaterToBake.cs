/*
 * Pours a ladle over the stove, which is possible only while the filler is filled; End empties it,
 * so the ladle must be filled again before the next pour.
 */
using Game.MiniGames.Pool.Sauna.Tools;

namespace Game.MiniGames.Pool.Sauna.Activities;

/// <summary>Tips a full ladle over the stones, which hiss and let a cloud rise.</summary>
sealed class DropWaterToBake(Tool ladle, SpoonWaterFiller filler, Spout lip, Stove stove) : ToolActivity(ladle, InteractiveType.Bake,
    "sfx_pouring_water")
{
    protected override bool IsPossible => filler.IsFilled;

    protected override async Task Play()
    {
        Node.MoveTo(stove.Stones + new Vector2(0.9f, 1.5f), 0.25f);
        await Node.TurnTo(58, 0.35f);
        // Only the view of the water goes here, as the stream starts; the filled state lasts until
        // End.
        filler.SetWaterView(false);
        lip.Open(stove.Node, SaunaScene.Layers.Held + 1, () => stove.Stones.Y);
        await Delay.Seconds(0.3f);
        stove.Steam();
        await Delay.Seconds(0.3f);
        lip.Close();
        await Node.TurnTo(0, 0.25f);
    }

    protected override void End()
    {
        filler.SetFilledState(false);
        base.End();
        AudioController.PlaySound("sfx_steam_release");
    }
}
