using Game.Characters;
using Game.Kit.Cameras;
using Game.Kit.Dragging;
using Game.Kit.Missions;
using Game.Kit.Navigation;
using Game.Kit.Winning;

namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>The juice bar beside the gym: juices, smoothies, salads and sandwiches, made in front of the doll who ordered them.</summary>
public sealed class HealthyBarScene : Scene
{
    internal static readonly StageArt Art = new("minigames/arcade/healthybar");

    /// <summary>Where a finished dish stands, in front of the guest.</summary>
    internal static readonly Vector2 FinalPosition = new(0.7f, -4.3f);

    static readonly Box stage = Box.Around(default, new(27, 12));

    static readonly string[] finishVoices =
        ["ex_pleasure_3", "ex_pleasure_1", "ex_pleasure_2", "ex_pleasure_4", "ex_pleasure_3", "ex_delight_1", "ex_delight_2", "ex_delight_3", "ex_delight_4"];

    protected override void Build()
    {
        var view = Root.Add("Camera").Add(new Camera());
        var camera = view.Node.Add(new ActionCamera { Edges = stage });
        camera.SetPresetImmediate(ActionCameraPreset.Around(default, new(12)) with { FitType = FitType.Vertical });
        DragNDrop2DInputSystem.AddTo(Root, view);
        Root.Add(new RandomMusicPlayer(new SoundData("fresh-bar", IsLooped: true)));

        Art.Put(Root, "1-gym", new(0, -1.08f), -50);
        Art.Put(Root, "2-wall", order: -40);
        var doll = Root.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, new(-3, -3.6f), front: true, size: 1.05f);
        doll.Doll.SortingOrder = -30;
        Art.Put(Root, "3-counter", new(0, -1.08f), -20);
        Art.Put(Root, "4-front", new(0, -5), 200);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        Root.Add(new HealthyBarController
        {
            Canvas = canvas, Camera = Root.Add(new CameraMover(camera)), Guest = Root.Add(new DollHealtyBarAnimations(doll.Doll)),
            Game = Root.Add(new MiniGameController
            {
                NextScene = Scenes.ReceptionFloor_2, WinPanelType = WinPanelType.Floor_2_Shared, RewardCount = 20,
            }),
        });
    }

    /// <summary>A finished dish is celebrated.</summary>
    internal static void Praise(Node dish)
    {
        AudioController.PlaySound(Chance.Pick(finishVoices), StreamGroup.VOICE);
        Particles.Show(Effects.Stars, dish.WorldPosition + new Vector2(0, 1));
    }
}
