using Game.MiniGames.Pool.Sauna.Tools;

namespace Game.MiniGames.Pool.Sauna.Activities;

/// <summary>Dips an empty ladle into the bucket, from which it comes up full.</summary>
sealed class GetWaterFromBucket(Tool ladle, SpoonWaterFiller filler, Bucket bucket) : ToolActivity(ladle, InteractiveType.WaterBucket,
    "sfx_collect_water")
{
    protected override bool IsPossible => !filler.IsFilled;

    protected override async Task Play()
    {
        var above = bucket.Water + new Vector2(0, 0.75f);
        await Node.MoveTo(above, 0.18f);
        Tool.SortingOrder = SaunaScene.Layers.Bucket + 1; // inside the bucket
        await Node.MoveTo(bucket.Water - new Vector2(0, 0.25f), 0.25f);
        bucket.Splash();
        filler.SetWaterView(true);
        await Node.MoveTo(above, 0.35f);
    }

    protected override void End()
    {
        filler.SetFilledState(true);
        base.End(); // marks the stove, because the held ladle is full now
    }
}
