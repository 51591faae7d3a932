/*
 * Builds the whole show: the dolls, the places where it happens, the panels, the missions and the
 * controllers. Both dolls wait in hidden wings, and each place is a state on its own inactive
 * node. The installer then dresses everybody and draws the task, FashionShowMinigameController
 * sets the first state, and the end of all missions completes the game. The order of building
 * follows the references: dolls before the tasks, states before the state controller, and panels
 * before the poses, the helper and the installer.
 */
using Game.MiniGames.Fashion.Show.Missions;
using Game.MiniGames.Fashion.Show.Panels;
using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show;

/// <summary>
/// The fashion show on the night roof: the doll is dressed for a theme, poses before the audience, and is marked beside a rival.
/// </summary>
[GameRecord(CabinetType.FASHION_SHOW, WishTakerType.FASHION_SHOW, Floor = Scenes.ReceptionFloor_Roof,
    Icon = "glowing-star", Visits = "FASHION_SHOW_Floor_5")]
[SceneName(nameof(Scenes.FashionShow))]
public sealed class FashionShowScene : Scene
{
    /// <summary>Seconds for which the duel is shown.</summary>
    const float DuelTime = 3;

    /// <summary>The area with both dolls on the winners' steps.</summary>
    static readonly Box winners = new(new(-4.4f, -5), new(4.9f, 5));

    /// <summary>
    /// Shared with other classes of the show, such as GradeSign, which load their pictures through
    /// it.
    /// </summary>
    internal static readonly StageArt Art = new("minigames/fashion/show");

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, StageArt.Room, subject: winners);
        var canvas = Root.AddCanvas().Node;
        // The default theme only fills the cloud for now; FashionShowTaskGenerator.Generate puts
        // in the drawn one.
        var wish = RecipeWishCloud.AddTo(canvas.AddStage("Theme", new(250, -60), At.Left), default);
        var corner = wish.Node.Find("Cloud")!.Add("Colour", new(0.87f, 0.84f));
        corner.Scale = new(0.37f);
        // Also a placeholder, which Generate replaces through ColourWish.
        var colour = corner.Add(new Sprite(FashionShowJudgesState.PictureOf(default(FashionColor)), 101));
        var wings = Root.Add("Wings"); // a hidden place for the dolls that wait
        wings.Active = false;
        var player = FashionShowPlayer.AddTo(wings, wish);
        var enemy = FashionShowEnemy.AddTo(wings);
        // Both dolls share one depth, so that signs and clouds can be ordered against either of
        // them.
        player.dollsSkinController.Doll.SortingOrder = enemy.dollsSkinController.Doll.SortingOrder = ShowDepth.Doll;

        // Keeps both dolls, because Generate writes the theme, the colour and the poses into the
        // task data of each.
        var tasks = Root.Add(new FashionShowTaskGenerator(player, enemy) { ColourWish = colour });
        var judges = AddState(new FashionShowJudgesState { fashionShowTaskGenerator = tasks });
        var icons = AddState(new FashionCategoryIconsState());
        var podium = AddState(new FashionShowPodiumState());
        // The judges, the icons and the podium have variables of their own because later steps
        // need them; the other two places are used only through this list.
        FashionShowState[] places = [judges, icons, AddState(new VSScreenState()), AddState(new FashionShowChangingRoomState()), podium];
        // The cloud hangs in the podium's place, so it is hidden together with it.
        player.poseTaskWishCloud = AddPoseCloud(podium.Node);

        var panels = FashionShowPanelsController.AddTo(canvas);
        HomeButton.AddTo(canvas);
        // Each of the two dressing panels gets a counter of its own beside it.
        canvas.AddCounterBeside(panels.ChangingCategoriesPanel.PanelMover);
        canvas.AddCounterBeside(panels.ChooseItemsPanel.PanelMover);
        var states = Root.Add(new FashionShowStateController { actionCamera = camera, states = places, Blink = AddBlink() });
        var poses = Root.Add("Tasks")
            .Add(new FashionPlayerPosesController { player = player, fashionCharacterPosesPanel = panels.FashionCharacterPosesPanel });
        // Gets the panel and the tasks of the poses, and is passed on to the podium mission below.
        var photographer = Root.Add(new PosePhotographer { Panel = panels.FashionCharacterPosesPanel, Tasks = poses });
        Root.Add(new FashionShowHelper(panels, player));
        Root.Add(new SceneContext
        {
            Installers =
            [
                Root.Add(new FashionShowInstaller
                {
                    player = player, enemy = enemy, judges = judges.Judges, equiperService = Root.Add<FashionShowCharacterEquiperService>(),
                    fashionShowTaskGenerator = tasks, panelsController = panels, stateController = states,
                }),
            ],
        });

        var (music, viewers) = (Root.Add<FashionShowMusicController>(), Root.Add<FashionShowViewers>());
        // Listed in the order of the show: judges, theme, duel, changing room, catwalk, winner.
        // DelayEnd is in seconds, so the duel gets 3.
        var missions = Root.Add("Missions").Add(new MissionController(
            new JudgesSelectCategoryMission(camera, viewers) { DelayEnd = 1.5f },
            new ShowSelectedCategoryMission(icons),
            new VSScreenMission(player, enemy) { DelayEnd = DuelTime },
            new ChangingCharacterMission(camera, player) { DelayEnd = 1.2f },
            new FashionShowPodiumMission(music, player, enemy, viewers, photographer),
            new ShowWinnerMission(camera, player, enemy, viewers)));
        // Listens for the end of the missions and completes the game with the MiniGameController
        // made here, which leads back to the roof.
        Root.Add(new FashionShowMinigameController
        {
            miniGameController = Root.Add(
                new MiniGameController { NextScene = Scenes.ReceptionFloor_Roof, WinPanelType = WinPanelType.Floor_Roof_Shared }),
            missionController = missions, stateController = states,
        });
    }

    /// <summary>
    /// Names the node after the state's fashionState and switches it off before the state is added,
    /// so that no place shows before its turn. Returns the state itself, so that the caller can
    /// keep its exact type.
    /// </summary>
    T AddState<T>(T state) where T : FashionShowState
    {
        var place = Root.Add(state.fashionState.ToString());
        place.Active = false;
        return place.Add(state);
    }

    static EmojiCloud AddPoseCloud(Node podium)
    {
        var node = podium.Add("Pose", new(-3.5f, 0.4f));
        node.Scale = new(2);
        var cloud = node.Add(new EmojiCloud { SortingOrder = ShowDepth.Cloud });
        node.Find("Tail")!.Scale *= new Vector2(-1, 1); // mirrored, so that the cloud's tail points at the doll
        return cloud;
    }

    /// <summary>Adds a curtain below the buttons, which stay visible while the places change.</summary>
    Image AddBlink()
    {
        // Starts transparent and lets touches through; the state controller receives it as Blink.
        var blink = Root.AddCanvas("Blink", order: -1).Node.AddCurtain(Color.Hex("#1A1048").WithAlpha(0));
        blink.TakesTouches = false;
        return blink;
    }
}
