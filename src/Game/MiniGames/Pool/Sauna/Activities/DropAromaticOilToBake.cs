/*
 * Plays the pouring of scented oil as one timed chain: the bottle opens, tips, runs, steams the
 * stove, and turns upright with its first picture restored.
 */
using Game.MiniGames.Pool.Sauna.Tools;

namespace Game.MiniGames.Pool.Sauna.Activities;

/// <summary>Lets some oil run onto the stones, and its scent fill the cabin.</summary>
sealed class DropAromaticOilToBake(Tool bottle, Spout mouth, Stove stove, string scent) : ToolActivity(bottle, InteractiveType.Bake,
    "sfx_pour_flavoring")
{
    protected override async Task Play()
    {
        var picture = Node.Require<Sprite>();
        var closed = picture.Picture;
        picture.Picture = Picture.Load(SaunaScene.Art[$"oil-{scent}-open"]);
        // Not awaited, so the bottle travels while it turns; the 0.4 second turn outlasts the 0.25
        // second move.
        Node.MoveTo(stove.Stones + new Vector2(1, 1.8f), 0.25f);
        await Node.TurnTo(118, 0.4f);
        mouth.Open(stove.Node, SaunaScene.Layers.Held + 1, () => stove.Stones.Y);
        await Delay.Seconds(0.35f);
        // The steam takes the oil's colour, mixed 35% towards white.
        stove.Steam(Color.Lerp(mouth.Color, Color.White, 0.35f), $"whiff-{scent}");
        await Delay.Seconds(0.3f);
        mouth.Close();
        await Node.TurnTo(0, 0.3f);
        picture.Picture = closed;
    }

    protected override void End()
    {
        base.End();
        AudioController.PlaySound("sfx_steam_flavoring");
    }
}
