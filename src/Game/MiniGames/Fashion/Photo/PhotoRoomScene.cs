/*
 * Builds the studio and wires its parts together, from the back wall to the controller that leads
 * through the game. Parts are made before those that receive them: the sounds before the
 * backdrops, both before the panels, and the photo button before the photo manager. Two more
 * cameras start disabled: the lens for the doll, and one in the darkroom for the photo with its
 * frame. PhotoRoomController comes last, since it takes nearly everything built before it.
 */
namespace Game.MiniGames.Fashion.Photo;

/// <summary>The photographer's studio: a paper backdrop, four photos in four poses, a frame for the best one, and the album.</summary>
public sealed class PhotoRoomScene : Scene
{
    internal static readonly StageArt Art = new("minigames/fashion/photo");

    /// <summary>The place where the doll stands.</summary>
    internal static readonly Vector2 Place = new(0, -3.3f);

    const float DollSize = 0.78f;
    /// <summary>
    /// The darkroom camera sees this layer alone, through the mask 1 &lt;&lt; 29.
    /// </summary>
    const int DarkroomLayer = 29;

    static readonly ActionCameraPreset wide = ActionCameraPreset.Around(new(0, -0.1f), new(12, 10.8f));

    /// <summary>Closer, with room for a tall hat above the doll.</summary>
    static readonly ActionCameraPreset near = ActionCameraPreset.Around(new(0, 0.2f), new(9.6f, 8.7f), duration: 2.5f);

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, StageArt.Room, wide);
        Art.Put(Root, "back", order: -100);
        Art.Put(Root, "stand", Place, order: -90);
        Art.Put(Root, "softbox", new(-7.1f, -4.1f), order: 30);
        // The same picture mirrored by a negative width, so that the two lamps face each other.
        Art.Put(Root, "softbox", new(7.1f, -4.1f), order: 30).Node.Scale = new(-1, 1);
        // Without a main game controller the doll gets skin 0.
        var doll = Root.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, Place, front: true, size: DollSize);
        // The doll's usual animation controller makes way for the studio's poses, which get the
        // doll as their controller.
        doll.Node.Get<PersonageAnimationController>()!.Destroy();
        var poses = doll.Node.Add(new PersonAnimationcontroller { controller = doll });
        doll.Node.Add(new Hand()).tapOn += poses.Giggle;

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        var sounds = Root.Add(new PhotoRoomSounds());
        var backgrounds = Root.Add(new BackgroundListBank { parent = Root.Add("Rooms", Place), _photoRoomSounds = sounds });
        var panels = PanelsController.AddTo(canvas, backgrounds, sounds);
        canvas.AddCounterBeside(panels.backPanel);

        // The lens looks at (0, -3.3 + 3.5) = (0, 0.2), the same centre as the near view.
        var lens = Root.Add("Lens", Place + new Vector2(0, 3.5f)).Add(new Camera { Size = 4, Enabled = false });
        var photos = Root.Add(new PhotoManager
        {
            photoCamera = lens, photoButton = panels.PhotoButton, splash = AddFlash(), animationController = poses,
        });
        // Takes the number of prints from the photo manager, so that the two cannot differ.
        var prints = BestPhotoController.AddTo(canvas, PhotoManager.Count);
        var frames = ChoiseFrameManager.AddTo(canvas, AddDarkroom(), sounds);
        var album = Root.Add("Albums").Add(new AlbumManager());

        var game = Root.Add(new MiniGameController
        {
            NextScene = Scenes.ReceptionFloor_1, WinPanelType = WinPanelType.FittingRoom, VisitorTask = Scenes.FittingScene,
            RewardCount = 10,
        });
        // ZoomIn starts its move and returns at once, while LookAt gives a task, so that the
        // ending can wait until the camera has reached the album page.
        Root.Add(new PhotoRoomController
        {
            ZoomIn = () => camera.MoveByPreset(near),
            LookAt = page => camera.MoveByPresetAsync(ActionCameraPreset.Around(page, new(5, 6), 0.5f)),
            photoManager = photos, panelController = panels, bestPhotoController = prints,
            choiseFrame = frames, animation = poses, Album = album, Game = game,
        });
    }

    /// <summary>
    /// The curtain starts fully transparent and lets touches through, so it does not block the
    /// buttons below it.
    /// </summary>
    Image AddFlash()
    {
        var flash = Root.AddCanvas("Flash", order: 600).Node.AddCurtain(Color.White.WithAlpha(0));
        flash.TakesTouches = false;
        return flash;
    }

    /// <summary>Adds a hidden place where the photo lies below its frame, so that both are photographed as one picture.</summary>
    FramedPhoto AddDarkroom()
    {
        // Lies 4000 units above the stage, far outside the views of the room.
        var table = Root.Add("Darkroom", new(0, 4000));
        table.Layer = DarkroomLayer;
        // The frame's sorting order of 1 puts it over the photo.
        var (photo, frame) = (table.Add("Photo").Add(new Sprite()), table.Add("Frame").Add(new Sprite { SortingOrder = 1 }));
        var camera = table.Add("Camera").Add(new Camera { Size = 5.2f, Layers = 1 << DarkroomLayer, Background = null, Enabled = false });
        var album = camera.Node.Add(new PhotoCamera { CollectionType = CollectionType.PhotoRoom, Size = FramedPhoto.Size });
        return table.Add(new FramedPhoto { Photo = photo, Frame = frame, Camera = camera, PhotoCamera = album });
    }
}
