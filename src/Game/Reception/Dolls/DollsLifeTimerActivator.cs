using Game.Reception.Hub;

namespace Game.Reception.Dolls;

/// <summary>
/// Keeps a floor from getting too full. For each doll too many, the one that was played with least gets a life time, and then leaves.
/// </summary>
public sealed class DollsLifeTimerActivator : Component
{
    readonly List<PersonageController> dolls = [], dollsToRemove = [];

    public int MaxDollsInScene { get; init; } = 5;

    protected override void OnEnable()
    {
        ReceptionController.dollAdd += OnDollAdd;
        PersonageController.onHide += OnDollRemove;
    }

    protected override void OnDisable()
    {
        ReceptionController.dollAdd -= OnDollAdd;
        PersonageController.onHide -= OnDollRemove;
    }

    /// <summary>The first priority of a newly placed doll.</summary>
    public int GetCurrentIndex() => dolls.Count + 1;

    void OnDollAdd(PersonageController doll, bool initialized)
    {
        if (doll.Node.IsLive && !dolls.Contains(doll)) dolls.Add(doll);
        if (dolls.Count > MaxDollsInScene) ActivateIndicator(newest: doll);
    }

    void OnDollRemove(Node node)
    {
        dolls.RemoveAll(doll => doll.Node == node);
        dollsToRemove.RemoveAll(doll => doll.Node == node);
    }

    void ActivateIndicator(PersonageController newest)
    {
        Chance.Shuffle(dolls);
        var leaving = dolls.Where(doll => doll.Node.IsLive && doll != newest && !dollsToRemove.Contains(doll))
            .MinBy(doll => doll.GetPriority());
        if (leaving == null) return;
        dollsToRemove.Add(leaving);
        leaving.InitailizeLifeTimer(leaving.GetSkinIndex());
    }
}
