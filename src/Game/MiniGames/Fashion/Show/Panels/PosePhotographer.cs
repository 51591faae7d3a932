namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>Photographs the child's doll in every pose, in her present clothes, for the buttons and for the thought cloud.</summary>
sealed class PosePhotographer : Component
{
    const int Layer = 30, PictureSize = 260;

    /// <summary>The second of the animation at which a pose is held.</summary>
    const float Moment = 0.9f;

    /// <summary>The colour behind the doll, because panels and clouds are white, and her clothes may be, too.</summary>
    static readonly Color paper = Color.Hex("#CDBDF7");

    /// <summary>The studio stands far outside of what the scene's camera sees.</summary>
    static readonly Vector2 studio = new(-5000, 5000);

    readonly List<Picture> pictures = [];

    public required FashionCharacterPosesPanel Panel { get; init; }
    public required FashionPlayerPosesController Tasks { get; init; }

    public async Task TakeAll(SkinVariant look)
    {
        var room = Node.Scene!.Root.Add("Poses", studio);
        room.Layer = Layer;
        var model = room.AddDoll(look, front: true, size: 0.5f);
        var camera = room.Add("Camera", new(0, 2.28f))
            .Add(new Camera { Layers = 1 << Layer, Background = null, Enabled = false, Size = 2.44f });
        var ground = room.Add("Ground", camera.Node.Position).Add(new Sprite("ui/panels/swatch", -1) { Tint = paper });
        ground.Node.Scale = new(470 / ground.Picture!.Size.X);
        foreach (var pose in FashionCharacterPoseData.All)
        {
            var track = model.Doll.Play(pose.AnimationReferenceAsset, loop: false, mix: 0);
            (track.Time, track.Speed) = (Moment, 0);
            await Delay.NextFrame();
            Show(pose, camera.Capture(PictureSize, PictureSize, Color.Clear));
        }
        room.Destroy();
    }

    void Show(FashionCharacterPoseData pose, Picture picture)
    {
        pictures.Add(picture);
        Panel.buttons.First(button => button.fashionCharacterPoseData == pose).Icon.Picture = picture;
        var icon = Tasks.poseTaskIcons.First(icon => icon.CharacterPoseData == pose).iconImage;
        (icon.Picture, icon.Pivot, icon.Node.Scale) = (picture, picture.Size / 2, new(0.52f));
    }

    protected override void OnDestroy()
    {
        foreach (var picture in pictures) picture.Dispose();
    }
}
