/*
 * Builds the stage and wires its parts together. The chair comes first, because the guest, the
 * rollers, the diffuser and the panels are made with it. The panels come before the state
 * controller, the helper and the game controller, which open them or listen to them. From then on
 * events carry the game: choices change what the chair does, and the chair's events drive hints
 * and progress.
 */
using Game.MiniGames.Garden.Massage.Panels;
using Game.MiniGames.Garden.Massage.States;

namespace Game.MiniGames.Garden.Massage;

/// <summary>
/// An evening room with candles, and a big chair that warms, kneads and scents. The child does whatever feels good, in any order, until the
/// doll is rested.
/// </summary>
[GameRecord(CabinetType.MASSAGE_ROOM, WishTakerType.MASSAGE, Floor = Scenes.ReceptionFloor_4,
    Icon = "relieved-face", Visits = "MASSAGE_ROOM_Floor_4")]
public sealed class MassageChairScene : Scene
{
    internal static readonly StageArt Art = new("minigames/garden/massage");

    static readonly Vector2 chairPlace = new(-0.9f, -4.35f);

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, StageArt.Room, ActionCameraPreset.Around(new(0.6f, 0), new(16, 10.8f)));
        Root.Add(new RandomMusicPlayer("massage"));

        Art.Put(Root, "back", order: -100);
        var chair = Chair.AddTo(Root, chairPlace);
        var guest = MassageChairCharacter.AddTo(chair);
        chair.Node.Add(new MassageRollers(chair, guest));
        var diffuser = AromaDiffuser.AddTo(Root, new(-6, -4.5f), chair);
        Candles.AddTo(Root, "candles-1", new(-10.2f, -4.7f), order: 60, size: 0.9f);
        Candles.AddTo(Root, "candles-2", new(4.6f, -4.9f), order: 60);
        // Order -60 puts these two above the backdrop at -100 but below the pair at 60, and the
        // smaller size makes them look farther away.
        Candles.AddTo(Root, "candles-2", new(-9.66f, -1.22f), order: -60, size: 0.5f);
        Candles.AddTo(Root, "candles-1", new(9.4f, -1.22f), order: -60, size: 0.6f);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        var panels = new PanelController(canvas, chair);
        // A tool let go over the doll chooses the zone under it, as a tap would. Touch needs a
        // world position, and does nothing unless the zone buttons are shown.
        panels.ActionChairPanel.Items.OnDropped += finger => panels.ChairZonesSelectorPanel.Touch(Camera.Main!.ToWorld(finger));
        // The diffuser acts like the scent button, but only while the chair waits for a choice.
        chair.Node.Add(new ChairStateController(chair, panels, guest)).LetChoose(diffuser.Node, MassageChairActionType.Aroma);
        Root.Add(new MassageChairHelper(panels, chair));
        // The new progress service has counted nothing yet, so first uses give their higher values
        // again.
        Root.Add(new MassageChairMiniGameController(chair, panels, guest, new())
        {
            Camera = camera,
            Game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_4, WinPanelType = WinPanelType.Floor_4_Shared }),
        });
    }
}
