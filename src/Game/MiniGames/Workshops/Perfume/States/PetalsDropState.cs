using Game.MiniGames.Workshops.Perfume.Instruments;

namespace Game.MiniGames.Workshops.Perfume.States;

/// <summary>Petal by petal goes into the bowl: all of them, or as many as the child likes.</summary>
sealed class PetalsDropState(PerfumeBoard board, PerfumeBowl bowl, ApplyButton apply, PerfumeCameraService camera) : GuidedMission
{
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
            flower.RemovePetal(petal);
            Run(() => bowl.AddPetal(petal));
            if (!FreePetals.Any()) return;
            StartPetalDropHint();
            if (bowl.CouldApplyPetalsMix) apply.Show();
        };
        petal.DragToZone.Enable();
    }

    void StartPetalDropHint() => Hints.StartDragNDropHintToDragZone(Chance.Pick([.. FreePetals]).DragToZone, bowl.PetalsZone);

    public override async Task Skip()
    {
        await bowl.Show(PerfumeInstrumentsPositions.BowlShowPosition);
        foreach (var petal in board.Flowers[0].FreePetals) await bowl.AddPetal(petal);
    }
}
