/*
 * Shows the stones, brings the shovel and waits until pot.Stones is empty. A stone breaks through
 * its own trigger while the shovel digs, or through BreakTouched when the shovel is called.
 * Changes of StoneClearedPercent reach CountStone, which plays the sound and moves the bar.
 */
using Game.MiniGames.Garden.Bonsai.Tools;

namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>Lets the child break the stones in the soil with the shovel.</summary>
sealed class StonesDiggingState(BonsaiStage stage) : BonsaiState(stage)
{
    const float ShowSeconds = 1;

    protected override async Task Play()
    {
        var pot = Stage.Pot;
        UI!.ShowProgressBar(true);
        Stage.Sounds.Play("bonsai-appear");
        await Until(pot.ShowStones(ShowSeconds));
        var shovel = await Take(BonsaiInstrumentType.Shovel);
        var digging = shovel.Node.Require<ShovelAnimator>();
        // Breaks the stone nearest to the touch; with no stones left, MinBy returns null and
        // nothing happens.
        void BreakTouched() => pot.Stones.MinBy(stone => Vector2.Distance(stone.Node.WorldPosition, shovel.DragNDrop.Touched))?.Break();
        digging.OnCalled += BreakTouched;
        shovel.DragNDrop.OnEndDrag += shovel.DragNDrop.ReturnToBackPosition;
        pot.StoneClearedPercent.OnValueChanged += CountStone;
        shovel.Targets = () => pot.Stones.Select(stone => stone.Node.WorldPosition);
        Stage.Hints.SetPathHint(shovel);
        Stage.Hints.StartStoneHint(pot);
        // Break only raises OnDestroyed and doesn't touch this list, so the wait relies on broken
        // stones being taken out of it.
        await Until(Delay.Until(() => pot.Stones.Count == 0));
        Stage.Hints.CancelHint();
        Stage.Hints.EndStoneHint();
        pot.StoneClearedPercent.OnValueChanged -= CountStone;
        // The same method on the same object gives an equal delegate, so this removes the handler
        // added above.
        shovel.DragNDrop.OnEndDrag -= shovel.DragNDrop.ReturnToBackPosition;
        digging.OnCalled -= BreakTouched;
        Stage.Icons.SetInstrumentAsPassed(BonsaiInstrumentType.Shovel);
        UI.ShowProgressBar(false);
        await Until(Stage.Tools.HideInstrument(shovel));
    }

    void CountStone(float share)
    {
        Stage.Sounds.StoneBreakSoundPlay();
        UI!.UpdateProgressFill(share);
    }
}
