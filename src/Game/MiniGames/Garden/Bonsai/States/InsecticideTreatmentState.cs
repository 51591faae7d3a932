/*
 * Runs the spraying step: it brings the bottle, shows the bugs, ties local handlers to the
 * bottle's events, and waits until the pot reports all bugs killed. Lifting the bottle starts its
 * animation, and each puff calls Spray, which damages at most one bug. After a mere tap the bottle
 * flies to its goal, and isOnlyTapped makes the first puff after landing send it back. The
 * handlers are removed before the bottle is hidden.
 */
using Game.MiniGames.Garden.Bonsai.Pot;
using Game.MiniGames.Garden.Bonsai.Tools;

namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>Lets the child spray the bugs around the sprout until they have gone.</summary>
sealed class InsecticideTreatmentState(BonsaiStage stage) : BonsaiState(stage)
{
    readonly RaycastService raycasts = new();

    protected override async Task Play()
    {
        var (pot, tool) = (Stage.Pot, await Take(BonsaiInstrumentType.Insecticide));
        var spray = tool.Node.Require<InsecticideAnimator>();
        // Dragging stays off until the camera has arrived and the progress bar is shown, so the
        // child can't begin too early.
        tool.DragNDrop.EnableDrag(false);
        Stage.Icons.HideInstrumentPanel();
        pot.ShowAllBugs();
        Stage.Sounds.BugSoundPlay();
        await Until(Stage.Camera.Show(BonsaiCameraService.InsecticideImpact));
        UI!.ShowProgressBar(true);
        tool.DragNDrop.EnableDrag(true);

        var isOnlyTapped = false;
        void Lift()
        {
            isOnlyTapped = false;
            spray.EnableAnimation(true);
        }
        void Drop()
        {
            var bottle = tool.DragNDrop;
            // A drop after a real drag, or a tap with no bug near the finger, sends the bottle
            // back at once. Near is the tool's default here, less than 0.7 units.
            if (!bottle.WasTapped || !tool.Targets().Any(tool.IsNear)) PutBack();
            else bottle.FlyTo(bottle.Goal).OnDone(() =>
            {
                bottle.EnableDrag(true);
                isOnlyTapped = true;
            });
        }
        void PutBack()
        {
            spray.EnableAnimation(false);
            tool.DragNDrop.ReturnToBackPosition();
        }
        void Puff()
        {
            Spray(spray);
            if (isOnlyTapped) PutBack();
            isOnlyTapped = false;
        }
        tool.DragNDrop.OnStartDrag += Lift;
        tool.DragNDrop.OnEndDrag += Drop;
        spray.OnSprayInjected += Puff;
        // Reads the bugs anew at each call, so the places stay current.
        tool.Targets = () => pot.Bugs.Select(bug => bug.Node.WorldPosition);
        Stage.Hints.SetPathHint(tool);
        await Until(Delay.Until(() => pot.IsAllBugsKilled));
        tool.DragNDrop.OnStartDrag -= Lift;
        tool.DragNDrop.OnEndDrag -= Drop;
        spray.OnSprayInjected -= Puff;
        Stage.Hints.CancelHint();
        spray.EnableAnimation(false);
        Stage.Icons.SetInstrumentAsPassed(BonsaiInstrumentType.Insecticide);
        UI.ShowProgressBar(false);
        await Until(Stage.Tools.HideInstrument(tool));
    }

    void Spray(InsecticideAnimator spray)
    {
        Stage.Sounds.InsecticideSoundPlay();
        // A puff that finds no bug, or a dead one, has only made its sound; damage and progress
        // need a living bug.
        if (!raycasts.TryToOverlapCircle<PotBug>(spray.SprayPosition, InsecticideAnimator.SprayRadius, out var bug) || bug.IsDead) return;
        Stage.Sounds.BugSoundPlay();
        bug.TakeDamage(InsecticideAnimator.SprayDamage);
        UI!.UpdateProgressFill(Stage.Pot.BugsClearedPercent);
    }
}
