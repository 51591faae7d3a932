using Game.MiniGames.Workshops.Perfume.Instruments;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Lets the child put petals into the bowl, a handful at a time: all of them, or as many as it likes.</summary>
sealed class PetalsDropState(PerfumeBoard board, PerfumeBowl bowl, ApplyButton apply, PerfumeCameraService camera) : GuidedMission
{
    /// <summary>The number of petals that come with one drag, if their flower still has them.</summary>
    const int Handful = 3;

    readonly HashSet<PerfumeFlower> touched = [];

    protected override Enum AnalyticsStep => PerfumeAnalyticsStep.petals_drop;

    IEnumerable<FlowerPetal> FreePetals => board.Flowers.SelectMany(flower => flower.FreePetals);

    protected override async Task Play()
    {
        await Task.WhenAll(camera.ReturnToDefaultParams(), bowl.Show(PerfumeInstrumentsPositions.BowlShowPosition));
        var isEnough = false;
        void Confirm() => isEnough = true;
        apply.StandAt(ApplyButton.Alone);
        apply.OnClicked += Confirm;
        foreach (var flower in board.Flowers)
            foreach (var petal in flower.FreePetals) Offer(flower, petal);
        StartPetalDropHint();
        await Delay.Until(() => isEnough || !FreePetals.Any());
        apply.OnClicked -= Confirm;
        apply.Hide();
        Hints.CancelHint();
        bowl.PetalsZone.Hide();
        foreach (var petal in FreePetals) petal.ReturnBack();
    }

    void Offer(PerfumeFlower flower, FlowerPetal petal)
    {
        petal.DragToZone.AddAndShowTargetZone(bowl.PetalsZone);
        petal.DragToZone.OnSuccessDrag += _ =>
        {
            FlowerPetal[] handful = [petal, .. flower.FreePetals.Where(other => other != petal).Take(Handful - 1)];
            foreach (var one in handful)
            {
                flower.RemovePetal(one);
                Run(() => bowl.AddPetal(one));
            }
            touched.Add(flower);
            // a finger that stays down takes more of this flower, also if it passes others on its way back
            foreach (var other in FreePetals) other.DragToZone.DragNDrop.IsNext = flower.FreePetals.Contains(other);
            if (!FreePetals.Any()) return;
            if (bowl.CouldApplyPetalsMix) apply.Show();
            StartPetalDropHint();
        };
        petal.DragToZone.Enable();
    }

    /// <summary>Points at petals of each flower, and then at the button.</summary>
    void StartPetalDropHint()
    {
        var next = board.Flowers.FirstOrDefault(flower => !touched.Contains(flower));
        if (next == null && apply.IsShown) Hints.StartTapHint(apply.Node);
        else Hints.StartDragNDropHintToDragZone(Chance.Pick([.. next?.FreePetals ?? FreePetals]).DragToZone, bowl.PetalsZone);
    }

    public override async Task Skip()
    {
        await bowl.Show(PerfumeInstrumentsPositions.BowlShowPosition);
        foreach (var petal in board.Flowers[0].FreePetals) await bowl.AddPetal(petal);
    }
}
