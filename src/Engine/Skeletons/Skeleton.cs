using SkiaSharp;

namespace Engine.Skeletons;

/// <summary>
/// A figure of bones with pictures on them. It moves by animations and wears the clothes that it is given. Everything about its looks comes
/// from the data files. Mirror its node to make it face the other way.
/// </summary>
public sealed partial class Skeleton : Renderer
{
    readonly Wardrobe wardrobe;
    readonly Playback playback;
    readonly Dictionary<string, Attachment> attachments = [];
    readonly Dictionary<string, Color> slotTints = [];
    readonly Pose pose = new();
    readonly SkeletonDrawing drawing = new();
    SkeletonView view;
    bool poseIsOld = true;

    public Skeleton(string folder, string? view = null) : this(SkeletonData.Load(folder), view) { }

    public Skeleton(SkeletonData data, string? view = null)
    {
        Data = data;
        this.view = data.ViewsByName[view ?? data.Views.First()];
        wardrobe = new(data);
        playback = new(this);
    }

    public SkeletonData Data { get; }

    /// <summary>
    /// The side from which the figure is seen. Animations go on in the other view; one that this view lacks shows as standing still.
    /// </summary>
    public string View
    {
        get => view.Name;
        set
        {
            if (view.Name == value) return;
            view = Data.ViewsByName.GetValueOrDefault(value) ?? throw new ArgumentException($"There is no view \"{value}\".");
            playback.ChangeView(name => Data.Find(name, value));
            poseIsOld = true;
        }
    }

    /// <summary>Loads the pictures of all views ahead, for a figure that will turn without waiting for them.</summary>
    public void LoadAllViews()
    {
        foreach (var other in Data.ViewsByName.Values) wardrobe.LoadAhead(other);
    }

    /// <summary>The speed of all animations, on top of each track's own; 0 stops them.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Whether the figure keeps moving in a pause.</summary>
    public bool InRealTime { get; init; }

    /// <summary>The name of the face while no animation makes one; empty for none.</summary>
    public string Mood
    {
        get;
        set
        {
            if (value != "" && !view.Moods.ContainsKey(value)) throw new ArgumentException($"There is no mood \"{value}\".");
            field = value;
            poseIsOld = true;
        }
    } = "";

    /// <summary>Puts on one part: <c>Wear("hair", "hair_12")</c>. An empty name takes it off.</summary>
    public void Wear(string part, string name)
    {
        if (wardrobe[part] == name) return;
        wardrobe[part] = name;
        poseIsOld = true;
    }

    public void Wear(IEnumerable<KeyValuePair<string, string>> parts)
    {
        foreach (var (part, name) in parts) Wear(part, name);
    }

    public string Worn(string part) => wardrobe[part];

    /// <summary>
    /// Changes the pictures of one part, whatever is worn there and in every animation. This is how polish gets onto the nails of all
    /// hands.
    /// </summary>
    public void Repaint(string part, Repainting? look)
    {
        wardrobe.Repaint(part, look);
        poseIsOld = true;
    }

    public override Box Bounds
    {
        get
        {
            UpdatePose();
            return new(new Vector2(pose.Bounds.Min.X, -pose.Bounds.Max.Y) / PixelsPerUnit,
                new Vector2(pose.Bounds.Max.X, -pose.Bounds.Min.Y) / PixelsPerUnit);
        }
    }

    /// <summary>Loads the pictures while the scene is still being built.</summary>
    protected internal override void OnPlaced() => wardrobe.For(view);

    protected internal override void OnUpdate()
    {
        playback.Advance((InRealTime ? Time.RealDelta : Time.Delta) * Speed);
        poseIsOld = true;
    }

    protected internal override void OnDestroy()
    {
        playback.End();
        drawing.Dispose();
        wardrobe.TakeOffAll();
    }

    /// <summary>
    /// Frees the memory of clothes that no figure wears any more. A figure that puts them on again waits a moment for them.
    /// </summary>
    public static void GiveBackTakenOff() =>
        Wardrobe.GiveBackTakenOff(World.Roots.SelectMany(root => root.AllBelow<Skeleton>()).Select(figure => figure.wardrobe));

    void UpdatePose()
    {
        if (!poseIsOld) return;
        poseIsOld = false;
        pose.Update(view, Data, playback, Mood, wardrobe.For(view), attachments);
    }

    internal override bool IsMade(float scale)
    {
        UpdatePose();
        var isMade = true;
        foreach (ref readonly var part in pose.Drawn) isMade &= part.Picture.IsMade(scale * part.Scale);
        return isMade;
    }

    protected internal override void Draw(SKCanvas canvas, float scale)
    {
        UpdatePose();
        drawing.Draw(canvas, pose, wardrobe.For(view), scale, DrawnTint, slotTints);
    }
}
