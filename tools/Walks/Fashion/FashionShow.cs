using Game.MiniGames.Fashion.Show;
using Game.MiniGames.Fashion.Show.Panels;

namespace Walks.Fashion;

/// <summary>The doll is dressed for a theme, poses on the catwalk, and is marked beside a rival.</summary>
class FashionShow : WalkThrough
{
    /// <summary>The longest that the child only watches: the judges' welcome, and the rival with both marks.</summary>
    const float LongestWatching = 90;

    public override Scenes Floor => Scenes.ReceptionFloor_Roof;
    public override CabinetType Entry => CabinetType.FASHION_SHOW;
    protected override bool IsAdmired => true;

    protected override void Play(Child child)
    {
        var root = World.Scene!.Root;
        var (player, enemy) = (root.GetBelow<FashionShowPlayer>()!, root.GetBelow<FashionShowEnemy>()!);
        var panels = root.GetBelow<FashionShowPanelsController>()!;
        child.Await(() => panels.ChangingCategoriesPanel.PanelMover.IsShown, "changing room", LongestWatching);
        foreach (var category in Enum.GetValues<FashionChangeCategory>()) Dress(child, panels, player, category);
        var isThere = false;
        player.OnCompleteAllFashionPose += () => isThere = true;
        // If the doll wore the last thing already, the hand shows that the green button has to be tapped once more.
        child.PlayAlong(() => panels.FashionCharacterPosesPanel.PanelMover.IsShown);
        while (!isThere) Pose(child, panels.FashionCharacterPosesPanel, player, () => isThere);
        child.Await(() => enemy.FashionPoints > 0, "mark for the rival", LongestWatching);
        child.Expect(player.FashionPoints >= 7,
            $"a doll in six suiting things with {player.CorrectFashionPoseCount} right poses got only {player.FashionPoints}");
        child.AwaitWinPanel();
        var winner = player.FashionPoints >= enemy.FashionPoints ? (FashionShowParticipant)player : enemy;
        child.Expect(winner.Node.Parent!.Name == "step-first-place", "the wrong doll stands on the higher step");
    }

    /// <summary>Chooses something free that suits the theme.</summary>
    static void Dress(Child child, FashionShowPanelsController panels, FashionShowPlayer player, FashionChangeCategory category)
    {
        child.Tap($"Category{category}");
        child.Await(() => panels.ChooseItemsPanel.PanelMover.IsShown, $"things of {category}");
        var theme = player.ShowTaskData.FashionCategory;
        var item = panels.ChooseItemsPanel.Shown.First(button => button.IsAvailable && button.Data.HasContainCategory(theme));
        panels.ChooseItemsPanel.scrollRect.ScrollTo(item.Node);
        if (!item.IsSelected) child.Tap(item.Node);
        child.Wait(1);
        var (type, skin) = FashionChangeItemsBySkinsData.All.GetSkinByFashionChangeItemData(item.Data);
        child.Expect(SkinNames.InView(player.GetCurrentSkinByType(type), front: true) == SkinNames.InView(skin!, front: true),
            $"{skin} is not on the doll");
        child.Await(() => panels.ApplyButton.IsShown, "button that confirms");
        child.Tap(panels.ApplyButton.Node);
    }

    /// <summary>Takes the pose that the cloud shows.</summary>
    static void Pose(Child child, FashionCharacterPosesPanel panel, FashionShowPlayer player, Func<bool> isOver)
    {
        child.Await(() => isOver() || panel.buttons[0].button.Interactable, "next pose");
        if (isOver()) return;
        var taken = player.TakenPoses.Count;
        child.Tap($"Pose{player.CurrentNeedPoseData!.ID}");
        child.Await(() => isOver() || player.TakenPoses.Count > taken, "pose");
    }
}
