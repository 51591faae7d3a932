namespace Spares.Characters.Clients;

/// <summary>
/// The sprites of a client made of plain pictures, seen from the front. They show the same pictures as the skeletal dolls, at the same
/// places. Shadows, lashes, brows and lips can be painted on.
/// </summary>
public sealed class ClientPictures
{
    const string Folder = "doll/parts/front/";

    static readonly TypeSetOnPersItems[] painted = [TypeSetOnPersItems.Brows, TypeSetOnPersItems.Eyeshadows, TypeSetOnPersItems.Eyeslashes,
        TypeSetOnPersItems.Lips];

    readonly Dictionary<TypeSetOnPersItems, List<ClientPart>> parts = [];
    readonly List<(EyeState State, Node Node)> eyes = [];
    readonly Skeleton model;
    readonly Node root;

    ClientPictures(Node root)
    {
        this.root = root;
        model = root.Add("Model").Add(new Skeleton("doll", "front"));
        var order = 0;
        foreach (var (slot, bone, part, picture) in model.Slots)
        {
            order++;
            if (slot.EndsWith("_raised", StringComparison.Ordinal)) continue; // these clients never raise their arms
            if (slot == "eyes")
                foreach (var state in (EyeState[])[EyeState.Open, EyeState.Half])
                    ShowPiece(AddEye(slot, bone, order, state), Picture.Load(Folder + picture));
            else if (TypeOf(part) is var type and not TypeSetOnPersItems.None) AddPart(type, slot, bone, part, picture, order);
        }
        model.Node.Destroy();
        ShowEyes(EyeState.Open);
    }

    public static ClientPictures AddTo(Node root) => new(root);

    public IReadOnlyDictionary<TypeSetOnPersItems, ClientPart[]> Parts =>
        parts.ToDictionary(part => part.Key, part => part.Value.ToArray());

    /// <summary>The surfaces for painting. Each begins with the picture that was put on last.</summary>
    public IReadOnlyDictionary<TypeSetOnPersItems, List<PaintingTexture>> Surfaces { get; } = painted.ToDictionary(type => type,
        _ => new List<PaintingTexture>());

    /// <summary>The kind of item for a part of the doll; None for shoes, bags and bracelets, which such a client doesn't wear.</summary>
    static TypeSetOnPersItems TypeOf(string part) => part == "body"
        ? TypeSetOnPersItems.Skin
        : Enum.GetValues<TypeSetOnPersItems>().FirstOrDefault(type =>
            type is not (TypeSetOnPersItems.Shoes or TypeSetOnPersItems.Bags or TypeSetOnPersItems.Bracelets)
                && type.Part == part && part != "");

    void AddPart(TypeSetOnPersItems type, string slot, string bone, string part, string picture, int order)
    {
        var isLid = type is TypeSetOnPersItems.Eyeshadows or TypeSetOnPersItems.Eyeslashes;
        (EyeState? State, string Ending)[] states = isLid ? [(EyeState.Open, ""), (EyeState.Half, "_happy"), (EyeState.Closed, "_closed")]
            : type == TypeSetOnPersItems.Eyes ? [(EyeState.Open, ""), (EyeState.Half, "")]
            : [(null, "")];
        var names = SkinNames.InOrder(model.Data, part);
        foreach (var (state, ending) in states)
        {
            var sprite = type == TypeSetOnPersItems.Eyes
                ? AddEye(slot, bone, order, state!.Value) : AddSprite(slot + ending, bone, order, state);
            Action<Picture?> show = shown => ShowPiece(sprite, shown);
            if (ending == "" && painted.Contains(type)) show = AddSurface(type, sprite);
            if (!parts.TryGetValue(type, out var all)) parts[type] = all = [];
            all.Add(new(Folder + picture + ending, show) { Names = names });
        }
    }

    /// <summary>Adds an eye. Of a half-closed one only the lower part is drawn.</summary>
    Sprite AddEye(string name, string bone, int order, EyeState state)
    {
        var sprite = AddSprite(name, bone, order, state);
        if (state == EyeState.Half)
            (sprite.Mask, sprite.MaskMode) = (sprite.Node.Add(new Mask { Path = EyeLids.BelowLids("front") }), MaskMode.Inside);
        return sprite;
    }

    Sprite AddSprite(string name, string bone, int order, EyeState? state)
    {
        var node = root.Add(name);
        node.WorldPosition = model.BoneToWorld(bone);
        node.WorldRotation = model.BoneAngle(bone);
        if (state is { } eye) eyes.Add((eye, node));
        return node.Add(new Sprite { SortingOrder = order });
    }

    void ShowPiece(Sprite sprite, Picture? picture) =>
        (sprite.Picture, sprite.Pivot) = (picture, picture == null ? null : model.Piece(picture.Name[Folder.Length..])?.Pivot);

    /// <summary>Adds a surface for paint. Its node lies in the middle of the picture, from where strokes are counted.</summary>
    Action<Picture?> AddSurface(TypeSetOnPersItems type, Sprite sprite)
    {
        var node = sprite.Node.Add("Paint");
        var paint = node.Add(new Sprite { SortingOrder = sprite.SortingOrder });
        var surface = node.Add(new PaintingTexture { Density = 4 });
        APaintProcessController.MakeWorkSpace(node);
        Surfaces[type].Add(surface);
        return picture =>
        {
            node.Get<BoxCollider>()?.Destroy();
            if (picture == null)
            {
                paint.Picture = null;
                return;
            }
            var middle = picture.Size / 2 - model.Piece(picture.Name[Folder.Length..])!.Value.Pivot;
            node.Position = new Vector2(middle.X, -middle.Y) / 100;
            node.Add(new BoxCollider(picture.Size.X / 100, picture.Size.Y / 100) { IsTrigger = true });
            surface.CreateNewTexture(picture);
            surface.Surface.Shape = picture;
        };
    }

    internal void ShowEyes(EyeState state)
    {
        foreach (var (own, node) in eyes) node.Active = own == state;
    }
}
