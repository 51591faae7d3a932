using Game.Reception.Hub;

namespace Bench;

/// <summary>Adds twelve dolls to the view of a floor, more than its usual guests.</summary>
static class Crowd
{
    const int Dolls = 12, FirstId = 12;

    public static void Bring()
    {
        if (ScriptsController.Instance is not { floorController: var floor }) return;
        for (var i = 0; i < Dolls; i++)
        {
            SaveManager.SetSkinVariant(new(FirstId + i, ReadyDolls.Look(FirstId + i).Skins));
            floor.SetDoll(FirstId + i, new(i * 1.4f - 7.7f, floor.Hall.WalkBottom + i % 4 * 0.6f), byDrag: false, needInitialization: true,
                DollTypeBuy.Common);
        }
    }
}
