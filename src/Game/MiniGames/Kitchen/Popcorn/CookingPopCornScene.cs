/*
 * Builds the whole stage of the popcorn game and hands it to the missions. Build sets up the
 * camera, the fair and kiosk, the cooking things, the bucket and the panels, in this order,
 * because later objects take earlier ones as arguments. From then on the missions drive the play,
 * and their completion ends the mini-game with the bucket's present.
 */
using Game.MiniGames.Kitchen.Popcorn.Bucket;
using Game.MiniGames.Kitchen.Popcorn.Items;
using Game.MiniGames.Kitchen.Popcorn.Missions;
using static Common.Kit.Cameras.ActionCameraPreset;

namespace Game.MiniGames.Kitchen.Popcorn;

/// <summary>
/// The popcorn game in a fairground kiosk: the child fills a glass pot with corn, watches it pop in the microwave, and decorates a bucket
/// of popcorn.
/// </summary>
[GameRecord(CabinetType.COOKING_POPCORN, WishTakerType.COOKING_POPCORN, Floor = Scenes.ReceptionFloor_Roof,
    Icon = "popcorn", Visits = "COOKING_POPCORN_Floor_5")]
public sealed class CookingPopCornScene : Scene
{
    /// <summary>
    /// Shared by the items on stage, which look up their pictures and named points here by short
    /// names such as "syrup-0".
    /// </summary>
    internal static readonly StageArt Art = new("minigames/kitchen/popcorn");

    /// <summary>The framings of the cooking, each of an area that every screen shows.</summary>
    internal static readonly ActionCameraPreset
        Corn = OnStage(205, 170, 1735, 1030), Oil = OnStage(380, 120, 1640, 1030), Cooking = OnStage(350, 310, 1570, 1030),
        Filling = OnStage(240, 170, 1860, 1030) with { FollowToSideType = FollowToSideType.LeftCenter };

    protected override void Build()
    {
        // Made first, since the drag input, the bucket and three of the missions need it. It
        // starts with the framing for the corn.
        var camera = ActionCamera.AddTo(Root, StageArt.Area, Corn);
        DragNDrop2DInputSystem.AddTo(Root, camera.Camera);
        Root.Add(new RandomMusicPlayer("popcorn"));

        HangCabins(LivingRoom.AddTo(Root, Art, "fair", PopcornDepth.Fair).Find("fair-turns")!);
        foreach (var side in (float[])[-1, 1]) // fills the space behind the neighbouring kiosks on wide screens
            Art.Put(Root.Add("Fair beyond", StageArt.At(1920 * side, 0)), "fair-room", order: PopcornDepth.Fair);
        LivingRoom.AddTo(Root, Art, "kiosk", PopcornDepth.Kiosk, () => new Spectator());
        Art.Put(Root, "kiosk-front", StageArt.At(0, 1000), PopcornDepth.Front);
        var box = CornBox.AddTo(Root, StageArt.At(755, 900));
        var pot = CornPot.AddTo(Root, StageArt.At(1330, 940));
        // The lid has the pot's x, but its y of -300 lies outside the 170 to 1030 of the Corn
        // framing, so it waits out of that area.
        var lid = CornPotLid.AddTo(Root, StageArt.At(1330, -300));
        var spoon = CornSpoon.AddTo(Root, StageArt.At(375, 900));
        var oil = CornOil.AddTo(Root, StageArt.At(1440, 760));
        var microwave = Microwave.AddTo(Root, StageArt.At(960, 975));
        var bucket = new PopCornBucketConstructor(Root, camera);
        // The panels mark this same default bucket as chosen without putting it on stage, so it
        // has to be put here.
        bucket.ChangeCustomizeByType(PopCornCustomItemData.DefaultBucket);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        var panels = new CookingPopCornPanelsController(canvas);

        // Missions share the props: the pot that is filled in the first goes on to the microwave
        // and then to the bucket, which the last one decorates.
        var missions = Root.Add("Missions").Add(new MissionController(
            new AddCornToPotMission(box, pot, lid, spoon, oil, camera),
            new CookInMicrowaveMission(microwave, pot, camera),
            new AddPopCornToBucketMission(pot, lid, spoon, bucket, camera),
            new CustomizePopCornBucketMission(panels, bucket)));
        var game = Root.Add(new MiniGameController
        {
            NextScene = Scenes.ReceptionFloor_Roof, WinPanelType = WinPanelType.Floor_Roof_Shared,
        });
        missions.OnAllMissionsComplete += () => game.CompleteMiniGame(bucket.Present);
    }

    /// <summary>Adds the wheel's cabins, which stay upright while it turns.</summary>
    static void HangCabins(Node wheel)
    {
        // The wheel's name is also the key of its cabin points. Five pictures repeat around it, so
        // place 7 gets cabin-2. Each cabin makes a full turn backwards in WheelSeconds, at an even
        // pace, which has to cancel the turn of the wheel that carries it.
        foreach (var (i, place) in Art.Points(wheel.Name, "cabins").Index())
            Art.Put(wheel, $"cabin-{i % 5}", place, PopcornDepth.Fair + 11).Node
                .TurnBy(-360, LivingRoom.WheelSeconds).With(Ease.Linear).Loop();
    }
}
