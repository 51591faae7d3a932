/*
 * Dips a dry towel into the bucket and lifts it out wet. While IsWet is true, IsPossible turns
 * further touches of the bucket away.
 */
using Game.MiniGames.Pool.Sauna.Tools;

namespace Game.MiniGames.Pool.Sauna.Activities;

/// <summary>Soaks the dry towel, which stays wet from then on.</summary>
sealed class TowelToBucket(Tool tool, Towel towel, Bucket bucket) : ToolActivity(tool, InteractiveType.WaterBucket, "sfx_towel_in_water")
{
    protected override bool IsPossible => !towel.IsWet;

    protected override async Task Play()
    {
        var above = bucket.Water + new Vector2(0, 1.5f);
        await Node.MoveTo(above, 0.18f);
        // Above the bucket's back picture but below its front one at Bucket + 2, so the towel
        // seems to sink into the bucket.
        Tool.SortingOrder = SaunaScene.Layers.Bucket + 1;
        await Node.MoveTo(bucket.Water - new Vector2(0, 0.2f), 0.3f);
        bucket.Splash();
        towel.ChangeState(TowelLook.DragWet);
        await Node.MoveTo(above, 0.4f);
    }

    protected override void End()
    {
        towel.IsWet = true;
        towel.ChangeState(Tool.IsDragged ? TowelLook.DragWet : TowelLook.TableDry);
        base.End();
    }
}
