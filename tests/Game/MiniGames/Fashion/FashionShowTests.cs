using Game.MiniGames.Fashion.Show;
using Game.MiniGames.Fashion.Show.Judges;
using Game.MiniGames.Fashion.Show.Missions;
using Game.MiniGames.Fashion.Show.Panels;
using Game.MiniGames.Fashion.Show.States;

namespace Tests.Game.MiniGames.Fashion;

public class FashionShowTests
{
    readonly HeadlessHost host = new();
    readonly FashionShowPlayer player;
    readonly FashionShowEnemy enemy;

    public FashionShowTests()
    {
        host.Start(nameof(Scenes.FashionShow));
        (player, enemy) = (Root.GetBelow<FashionShowPlayer>()!, Root.GetBelow<FashionShowEnemy>()!);
    }

    static Node Root => World.Scene!.Root;

    static FashionChangeItemData Thing(int number, FashionCategory theme, float red) =>
        new((FashionChangeCategory)number, 100 + number, [new(FashionColor.Red, red)], [theme]);

    [Fact]
    public void Clothes_and_poses_make_the_mark_and_colours_hardly_count()
    {
        player.ShowTaskData.Constructor(FashionCategory.Beach, FashionColor.Red, [.. FashionCharacterPoseData.All.Take(4)]);
        for (var i = 0; i < 6; i++)
            player.ImmediateEquipChangeItem(Thing(i, i < 4 ? FashionCategory.Beach : FashionCategory.Winter, i < 5 ? 50 : 0));
        for (var i = 0; i < 3; i++) player.CorrectFashionPose();
        Assert.Equal(66.67f, EvaluateFashionParticipantService.EvaluateFashionCategoryItems(player), 0.01f);
        Assert.Equal(0.15f, EvaluateFashionParticipantService.EvaluateFashionColorItems(player), 0.001f);
        Assert.Equal(75, EvaluateFashionParticipantService.EvaluateFashionPerformance(player));
        Assert.Equal(8, EvaluateFashionParticipantService.EvaluateFashionParticipant(player, default));
    }

    [Theory, InlineData(0, 1), InlineData(0.3f, 1), InlineData(86.67f, 9), InlineData(85, 8), InlineData(95, 10), InlineData(140, 10)]
    public void Marks_go_from_1_to_10_and_halves_to_the_even_one(float points, int grade) =>
        Assert.Equal(grade, EvaluateFashionParticipantService.GradeOf(points));

    [Fact]
    public void Signs_come_up_one_after_the_other_and_go_together()
    {
        var judges = Root.GetBelow<FashionShowJudgesState>()!;
        int Signs() => judges.Judges.Count(judge => judge.gradeSign.Node.Active);
        FashionShowParticipant? marked = null;
        judges.OnCompleteEvaluateParticipant += doll => marked = doll;
        judges.EvaluateCharacter(enemy, 6);
        var clock = 0f;
        foreach (var (until, count) in ((float, int)[])[(0.2f, 1), (2.4f, 1), (2.7f, 2), (3.3f, 2), (3.6f, 3), (5.8f, 3), (6.2f, 0)])
        {
            host.Run(until - clock);
            clock = until;
            Assert.Equal((until, count), (until, Signs()));
        }
        Assert.Same(enemy, marked);
        Assert.InRange(enemy.FashionPoints, 1, 10);
    }

    [Fact]
    public void Every_theme_may_come_whatever_the_rival_wears()
    {
        var tasks = Root.GetBelow<FashionShowTaskGenerator>()!;
        var themes = Enumerable.Range(0, 100).Select(_ =>
        {
            tasks.Generate();
            return enemy.ShowTaskData.FashionCategory;
        });
        Assert.Equal(Enum.GetValues<FashionCategory>(), themes.Distinct().Order());
    }

    [Fact]
    public void A_pose_comes_back_after_another_one_unless_it_is_the_only_one()
    {
        var poses = FashionShowTaskGenerator.DrawPoses([.. FashionCharacterPoseData.All.Take(3)], 40);
        Assert.All(poses.Zip(poses.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
        Assert.Equal(3, FashionShowTaskGenerator.DrawPoses([FashionCharacterPoseData.All[0]], 3).Count);
    }

    [Fact]
    public void A_doll_wears_one_thing_of_each_category_and_notices_only_new_ones()
    {
        var equiper = Root.GetBelow<FashionShowCharacterEquiperService>()!;
        var heard = 0;
        enemy.OnEquipItem += _ => heard++;
        Assert.Equal(6, enemy.PutOnData.Count);
        var hat = enemy.PutOnData.First(item => item.ChangeCategory == FashionChangeCategory.Hat);
        equiper.EquipCharacter(enemy, hat);
        Assert.Equal(0, heard);
        var other = FashionChangeItemsBySkinsData.All.FashionChangeItems.Single(group =>
            group.ChangeCategory == FashionChangeCategory.Hat)
            .FashionChangeItemDatas.First(pair => pair.FashionChangeItemData != hat).FashionChangeItemData;
        equiper.EquipCharacter(enemy, other);
        Assert.Equal((1, 6, false), (heard, enemy.PutOnData.Count, enemy.PutOnData.Contains(hat)));
    }

    [Fact]
    public void Who_is_in_a_hurry_waits_a_third_of_the_time_and_changes_nothing_with_taps_that_come_too_late()
    {
        var panels = Root.GetBelow<FashionShowPanelsController>()!;
        for (var i = 0; i < 5; i++) host.Run(0.9f).Tap(new Vector2(900, 600));
        host.RunUntil(() => Root.GetBelow<FashionCategoryIconsState>()!.Node.Active, 2);

        Begin<ChangingCharacterMission>();
        host.Run(1).Tap("CategoryHair").Run(1).Tap("Apply").Run(1); // without a choice, it can be opened again
        host.Tap("CategoryHair").Run(1);
        Assert.NotEmpty(panels.ChooseItemsPanel.Shown);
        Assert.True(panels.ChooseItemsPanel.PanelMover.IsShown);
        host.Tap("Apply").Run(1).Tap("CategoryHat").Run(1);
        var (hat, other) = (panels.ChooseItemsPanel.Shown.First(button => button.IsAvailable),
            panels.ChooseItemsPanel.Shown.Last(button => button.IsAvailable));
        hat.Node.Require<Button>().OnPointerClick(default!);
        host.Run(1).Tap("Apply").Run(0.05f);
        other.Node.Require<Button>().OnPointerClick(default!);
        host.Run(1);
        Assert.Equal((true, false), (player.PutOnData.Contains(hat.Data), panels.ApplyButton.IsShown));
    }

    [Fact]
    public void Each_list_has_everything_and_begins_with_ten_things_of_which_some_suit_and_one_is_worn()
    {
        var list = Root.GetBelow<FashionShowPanelsController>()!.ChooseItemsPanel;
        var theme = player.ShowTaskData.FashionCategory;
        foreach (var group in FashionChangeItemsBySkinsData.All.FashionChangeItems)
        {
            var all = group.FashionChangeItemDatas.Select(pair => pair.FashionChangeItemData).ToList();
            list.ShowButtonsType(group.ChangeCategory);
            var shown = list.Shown.Select(button => button.Data).ToList();
            var top = shown.Take(10).ToList();
            Assert.Equal(all.Except(top), shown.Skip(10));
            Assert.Equal(all.Count, shown.Count);
            Assert.Equal(Math.Min(5, all.Count(item => item.HasContainCategory(theme))), top.Count(item => item.HasContainCategory(theme)));
            var worn = player.GetCurrentSkinByType(group.ItemType);
            Assert.True(!group.IsHasSkin(worn) || top.Contains(group.GetDataBySkin(worn)));
        }
    }

    [Fact]
    public void Kinds_and_things_can_be_pulled_onto_the_doll()
    {
        var panels = Root.GetBelow<FashionShowPanelsController>()!;
        Begin<ChangingCharacterMission>();
        void Pull(Node thing) => host.Run(1).Drag(HeadlessHost.PlaceOf(thing), new(500, 350)).Run(1);
        Pull(host.Find("CategoryHat"));
        var hat = panels.ChooseItemsPanel.Shown.First(button => button is { IsAvailable: true, IsSelected: false });
        Pull(hat.Node);
        Assert.Contains(hat.Data, player.PutOnData);
    }

    [Fact]
    public void Who_has_scrolled_through_the_hats_is_shown_one_that_is_in_sight()
    {
        var panels = Root.GetBelow<FashionShowPanelsController>()!;
        Begin<ChangingCharacterMission>();
        host.Run(1).Tap("CategoryHat").Run(1);
        var list = panels.ChooseItemsPanel.scrollRect;
        host.Wheel(HeadlessHost.PlaceOf(list.Node), -9).Run(3);
        var found = list.Content.Node.Position;
        host.RunUntil(() => Root.AllBelow<Finger>(inactiveToo: false).Any(hand => hand.IsPressed), 8);
        Assert.Equal((true, found), (list.Place.Y < 0.1f, list.Content.Node.Position));
    }

    [Fact]
    public void The_last_part_of_the_look_can_be_opened_again_if_it_was_closed_without_a_choice()
    {
        var panels = Root.GetBelow<FashionShowPanelsController>()!;
        Begin<ChangingCharacterMission>();
        foreach (var category in (ReadOnlySpan<string>)["Hat", "Hair", "Shoes", "Brows", "Lipstick", "Clothes"])
        {
            host.Run(1).Tap($"Category{category}").Run(1);
            var item = panels.ChooseItemsPanel.Shown.First(button => button.IsAvailable);
            if (category != "Clothes") item.Node.Require<Button>().OnPointerClick(default!);
            host.Run(1).Tap("Apply");
        }
        host.Run(2);
        Assert.Equal((true, true), (panels.ChangingCategoriesPanel.PanelMover.IsShown, panels.ApplyButton.IsShown));
        host.Tap("CategoryClothes").Run(1);
        Assert.True(panels.ChooseItemsPanel.PanelMover.IsShown);
        host.Tap("Apply").Run(2).Tap("Apply").Run(1);
        Assert.False(panels.ChangingCategoriesPanel.PanelMover.IsShown);
    }

    [Theory, InlineData("Brows", "mask"), InlineData("Hair", "glasses mask"), InlineData("Lipstick", "hat glasses mask")]
    public void What_would_hide_the_chosen_part_lies_aside_until_that_is_done(string category, string seen)
    {
        player.dollsSkinController.Equip(SkinNames.Write("hat", "hat_2"), ItemType.Hat);
        player.dollsSkinController.Equip(SkinNames.Write("glasses", "glasses_2"), ItemType.Glasses);
        player.dollsSkinController.Equip(SkinNames.Write("mask", "mask_3"), ItemType.Masks);
        string Seen() => string.Join(' ', new[] { "hat", "glasses", "mask" }.Where(slot => player.dollsSkinController.Doll.Shown(slot) != null));
        Begin<ChangingCharacterMission>();
        host.Run(1).Tap($"Category{category}").Run(1);
        Root.GetBelow<FashionShowPanelsController>()!.ChooseItemsPanel.Shown[0].Node.Require<Button>().OnPointerClick(default!);
        host.Run(1);
        Assert.Equal(seen, Seen());
        host.Tap("Apply").Run(1);
        Assert.Equal("hat glasses mask", Seen());
    }

    [Fact]
    public void Poses_that_nobody_takes_in_time_do_not_count_and_the_show_goes_on()
    {
        Begin<FashionShowPodiumMission>();
        var panel = Root.GetBelow<FashionCharacterPosesPanel>()!;
        host.RunUntil(() => player.CurrentIndexPose == 0);
        host.RunUntil(() => player.CurrentIndexPose == 1);
        var asked = player.CurrentNeedPoseData!;
        panel.buttons.First(button => button.fashionCharacterPoseData == asked).Click();
        panel.buttons.First(button => button.fashionCharacterPoseData != asked).button.OnPointerClick(default!); // the doll is busy posing
        Assert.Equal((1, 1), (player.CorrectFashionPoseCount, player.TakenPoses.Count));
        host.RunUntil(() => player.FashionPoints > 0, 120);
        Assert.Equal((1, false), (player.CorrectFashionPoseCount, player.poseTaskWishCloud!.IsShown));
        host.RunUntil(() => enemy.FashionPoints > 0, 120);
        Assert.Equal(enemy.ShowTaskData.PosesParticipantData, enemy.TakenPoses);
    }

    [Fact]
    public void A_slow_child_that_copies_the_hand_gets_every_pose_right()
    {
        Begin<FashionShowPodiumMission>();
        var isOver = false;
        player.OnCompleteAllFashionPose += () => isOver = true;
        Finger? Hand() => Root.AllBelow<Finger>(inactiveToo: false).FirstOrDefault(hand => hand.IsPressed);
        while (!isOver)
        {
            host.RunUntil(() => isOver || Hand() != null);
            if (Hand()?.Tip is { } place) host.Run(5).Tap(place).Run(1);
        }
        Assert.Equal(player.ShowTaskData.PosesParticipantData, player.TakenPoses);
    }

    [Theory, InlineData(5, 5, true), InlineData(4, 5, false), InlineData(6, 5, true)]
    public void The_better_doll_stands_higher_and_after_a_tie_the_players(int own, int others, bool isHigher)
    {
        (player.FashionPoints, enemy.FashionPoints) = (own, others);
        Begin<ShowWinnerMission>();
        host.Run(0.5f);
        Assert.Equal(isHigher, player.Node.WorldPosition.Y > enemy.Node.WorldPosition.Y);
    }

    /// <summary>Begins the show at one of its steps, as if all before it were done.</summary>
    void Begin<T>() where T : MissionBase
    {
        var missions = Root.GetBelow<MissionController>()!;
        missions.StartIndex = missions.MissionsSequence.ToList().FindIndex(mission => mission is T);
        missions.GetCurrentMission().Node.Active = false;
        missions.StartMissionSequence();
    }
}
