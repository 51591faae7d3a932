/*
 * Scripts the step after cooking: the pot returns, the lid rises, and the spoon carries the
 * popcorn over to the constructor's current bucket. Play takes the pot out of whatever holds it,
 * so it must run after the microwave is done with it. Skip only fills the bucket and leaves pot,
 * lid and spoon as they are.
 */
using Game.MiniGames.Kitchen.Popcorn.Bucket;
using Game.MiniGames.Kitchen.Popcorn.Items;

namespace Game.MiniGames.Kitchen.Popcorn.Missions;

/// <summary>Lets the child move the popcorn from the pot into the bucket, in three spoonfuls.</summary>
sealed class AddPopCornToBucketMission(CornPot pot, CornPotLid lid, CornSpoon spoon, PopCornBucketConstructor constructor,
    ActionCamera camera) : GuidedMission
{
    const float OpenPotLidHeight = 9;

    static readonly Vector2 showPotPoint = StageArt.At(600, 940), hidePotPoint = StageArt.At(-500, 940),
        spoonPoint = StageArt.At(1505, 905);

    /// <summary>The spoon's place beside the bucket. Where the screen is too narrow for that, it lies before the bucket.</summary>
    Vector2 SpoonPlace =>
        spoonPoint with { X = MathF.Min(spoonPoint.X, camera.ViewOf(CookingPopCornScene.Filling).Max.X - CornSpoon.Reach) };

    protected override async Task Play()
    {
        // Frees the pot from the microwave's container, which is hidden and scaled to 0.7. The
        // show and hide points set next are places on the stage, so the pot has to hang from the
        // root.
        pot.Node.SetParent(Node.Scene!.Root, keepPlace: false);
        pot.Node.Scale = Vector2.One;
        (pot.Retractable.ShowPosition, pot.Retractable.HiddenPosition) = (showPotPoint, hidePotPoint);
        pot.Retractable.ResetFirstTimeToHidePos = true;
        camera.MoveByPreset(CookingPopCornScene.Filling);
        pot.PlaySteamParticle();
        await pot.Retractable.Show();
        await lid.OpenBowl(OpenPotLidHeight);
        // Runs beside the spoon's entrance; only the spoon is awaited before dragging begins.
        constructor.ShowBucketToAddPopCorns().Forget();
        await spoon.ShowAt(SpoonPlace);
        for (var spoonful = 1; spoonful <= CornSpoon.Spoonfuls; spoonful++)
        {
            await Drag(spoon.DragToZone, pot.TargetToGrab, grip: CornSpoon.Grip);
            await spoon.Grab(pot, "popcorn/popcorn-grab");
            spoon.PlaySteamParticle();
            if (spoonful == CornSpoon.Spoonfuls)
            {
                pot.StopSteamParticle();
                // The last grains already hang from the spoon, so they stay when the pot slides
                // out to the left.
                pot.Retractable.Hide();
            }
            await Drag(spoon.DragToZone, constructor.CurrentPopCornBucket.TargetToPour, grip: CornSpoon.Grip);
            await spoon.PourOut(constructor.CurrentPopCornBucket, "popcorn/popcorn-pour");
        }
        await spoon.Hide();
        CustomAnalyticsService.SendMinigameStepByCurrentScene(CookingPopCornAnalyticGameStep.RemovedToBucket);
    }

    public override Task Skip()
    {
        constructor.CurrentPopCornBucket.ImmediateAddPopCorns();
        return Task.CompletedTask;
    }
}
