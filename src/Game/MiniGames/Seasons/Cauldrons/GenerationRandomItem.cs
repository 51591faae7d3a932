namespace Game.MiniGames.Seasons.Cauldrons;

/// <summary>The cauldron's wishes, in a random order. The outline of the next candy shows in a cloud above it.</summary>
sealed class GenerationRandomItem : Component
{
    /// <summary>The number of candies that the cauldron gets.</summary>
    public const int RandomCount = 8;

    const float FlightSeconds = 0.5f, CloudSize = 0.74f;

    static readonly Vector2 place = new(0, 7.1f), mouth = new(0, 4.8f);
    static readonly Color shade = Color.Hex("#CDBBEA"), line = Color.Hex("#8F6BE8");

    Candy[] order = [];
    Node cloud = null!;
    Sprite? item;
    int itemIndex;

    public required Cauldron Cauldron { get; init; }

    /// <summary>The kind of candy that is wished for now.</summary>
    public Candy CurentType { get; private set; }

    /// <summary>The zone where the candy belongs: the cloud, or the cauldron below it.</summary>
    public DragZoneObject Zone { get; private set; } = null!;

    protected override void OnCreate()
    {
        order = [.. Candies.All];
        Chance.Shuffle(order);
        LoadNext();
        cloud = Cauldron.Node.Add("Wish", place);
        cloud.Add(new SortingGroup { SortingOrder = CauldronDepth.Wish });
        cloud.Scale = default;
        CauldronScene.Art.Put(cloud, "wish");
        Zone = DragZoneObject.AddTo(Cauldron.Node, mouth, new CircleCollider(1.2f));
    }

    /// <summary>Shows the next wish. Returns false if there is none left.</summary>
    public bool NextItem()
    {
        Clear();
        if (itemIndex == RandomCount) return false;
        CurentType = order[itemIndex++];
        LoadNext();
        item = cloud.Add("Outline").Add(new Sprite(Candies.PictureOf(CurentType, 0), 1) { Shading = new Silhouette { Color = shade } });
        item.Node.Scale = new(1.15f);
        StrokedOutline.AddAround(item, 0.07f, line, 2);
        cloud.KillTweens();
        cloud.ScaleTo(CloudSize, 0.4f).With(Ease.OutBack);
        AudioController.PlaySound("cauldron-wish");
        return true;
    }

    void LoadNext()
    {
        for (var variant = 0; variant < Candies.Variants; variant++) Picture.Load(Candies.PictureOf(order[itemIndex], variant));
    }

    public void Clear()
    {
        item?.Node.Destroy();
        item = null;
        cloud.KillTweens();
        cloud.ScaleTo(0, 0.25f);
    }

    /// <summary>Lets the candy jump from the cloud into the brew.</summary>
    public async Task Create(PulledThing candy)
    {
        AudioController.PlaySound("sfx_figure_set");
        Particles.Show(Effects.Stars, cloud.WorldPosition);
        Clear();
        candy.Node.Active = false;
        await Cauldron.Take(CurentType, candy.Id, cloud.WorldPosition, FlightSeconds);
    }
}
