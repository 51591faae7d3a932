using Game.MiniGames.Pool.Sauna.Tools;
using Game.MiniGames.Pool.Sauna.Wishes;

namespace Game.MiniGames.Pool.Sauna;

/// <summary>
/// A wooden cabin. The doll sits on the bench and wishes for warmth, for a breeze or for a scent, and the child heats, fans and pours as
/// long as it likes.
/// </summary>
[GameRecord(CabinetType.SAUNA, WishTakerType.SAUNA, Floor = Scenes.ReceptionFloor_3, Icon = "hot-face", Visits = "SAUNA_Floor_3")]
public sealed class SaunaScene : Scene
{
    internal static readonly StageArt Art = new("minigames/pool/sauna");

    /// <summary>How much a stone or a ladle of water warms the cabin.</summary>
    const float Warmth = 0.1f;

    const int Reward = 20;
    const float StartTemperature = 0.2f;

    /// <summary>The sorting orders, from the wall to things that are held in front of everything.</summary>
    internal static class Layers
    {
        public const int Back = -100, Wall = -80, Fan = -60, Stove = -40, Steam = -10, Doll = 0, Table = 20, Bucket = 40,
            Cloud = 80, Held = 100;
    }

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, StageArt.Room, ActionCameraPreset.Around(default, new(16.6f, 10.8f)));
        DragNDrop2DInputSystem.AddTo(Root, camera.Camera);
        Root.Add(new RandomMusicPlayer("sauna"));

        var temperature = new Temperature(StartTemperature);
        LivingRoom.AddTo(Root, Art, "cabin", Layers.Back, () => new Spectator { Leaves = true });
        TemperatureIndicator.AddTo(Root, new(-3.72f, 2.5f), temperature);
        var stove = Stove.AddTo(Root, new(5.6f, -3.9f), temperature);
        Root.Add("Fog", stove.Stones).Add(new Fog(temperature));
        var avatar = Avatar.AddTo(Root, new(-1.5f, -3.7f));

        var bucket = Bucket.AddTo(Root, new(2.1f, -5));
        var water = InteractiveZone.AddTo(Root, InteractiveType.WaterBucket, bucket.Water + new Vector2(0, 0.2f), new(2.4f, 1.9f));
        var bake = InteractiveZone.AddTo(Root, InteractiveType.Bake, stove.Stones + new Vector2(0, 0.5f), new(3.6f, 2.8f));
        var fan = Fan.AddTo(Root, new(-6.4f, -3.4f), temperature);
        Spoon.AddTo(Root, new(2.9f, 1.9f), bucket, stove, Heat, water, bake, avatar.Zone);
        var table = new Vector2(-5.1f, -3.8f);
        Art.Put(Root, "table", table, Layers.Table);
        // before the stone, so that a touch of the stove brings the oil for which the doll wishes
        var oils = AromaticOil.AddTo(Root, table, stove, bake, avatar.Zone);
        var stone = Stone.AddTo(Root, new(7, -5.1f), stove, Heat, bake, avatar.Zone);
        Towel.AddTo(Root, table + Art.Point("table", "towel"), bucket, avatar, water);

        var animations = Root.Add(new AvatarAnimationsController(avatar));
        var wishes = Root.Add(new TaskManager(avatar, animations,
            new IncreaseTemperatureTask(temperature) { AnimationOnCall = SaunaAnimationState.SitTooCold },
            new DecreaseTemperatureTask(temperature) { AnimationOnCall = SaunaAnimationState.SitTooHot },
            new AromaticOilTask(oils) { AnimationOnCall = SaunaAnimationState.SitWantAroma }));

        Root.Add(new SaunaHelper(wishes, stone, bake, fan));

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        var game = Root.Add(new MiniGameController
        {
            NextScene = Scenes.ReceptionFloor_3, WinPanelType = WinPanelType.Floor_3_Shared,
            RewardCount = Reward
        });
        var completion = Root.Add(new GameCompletion(avatar, wishes, camera, game));
        var finish = CompleteStepButton.AddTo(canvas);
        finish.Node.Frame.Position = new(-110, 400);
        finish.OnClicked += () =>
        {
            finish.Hide();
            completion.CompleteGame();
        };
        wishes.OnTaskCompleted += finish.ShowForce; // the game is complete with the first wish; from then on the child can end it

        void Heat()
        {
            if (fan.IsActive) fan.Switch(); // one that was left on would blow all warmth away at once
            temperature.CurrentTemperature += Warmth;
        }
    }
}
