/*
 * Builds the gallery and connects its parts. The bank reads the pictures, the list shows them, and
 * the CategorySetter drives both, so these are created in that order and handed on to the deleter
 * and the categories panel. The first collection is requested only by SceneInitializer, once the
 * scene starts.
 */
namespace Game.MiniGames.Fashion.Collections;

/// <summary>The gallery: the player's works stand framed on a ledge, one collection at a time.</summary>
[SceneName(nameof(Scenes.Collections))]
public sealed class CollectionsScene : Scene
{
    /// <summary>
    /// Shared with CollectionDataProvider, which takes its frames, logo and empty photo from here.
    /// </summary>
    internal static readonly StageArt Art = new("minigames/fashion/collections");

    /// <summary>The height of the ledge's upper face, in pixels from the middle of the screen.</summary>
    const float Ledge = -236;

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Rim = StageArt.Room });
        LivingRoom.AddTo(Root, Art, "gallery", order: -100);
        Root.Add(new RandomMusicPlayer("gallery"));

        var canvas = Root.AddCanvas().Node;
        canvas.AddImage(Art["lamp"], new(0, 90), name: "Lamp").TakesTouches = false;
        // The image's middle lies 35 pixels below the upper face, at -271, while the list gets the
        // face itself, -236, as the line to stand on.
        canvas.AddImage(Art["ledge"], new(0, Ledge - 35), name: "Ledge").GoOnAtBothSides();
        var bank = Root.Add(new CollectionsListBank());
        var list = CollectionsList.AddTo(canvas, bank, new(0, Ledge));
        foreach (var side in (int[])[-1, 1])
            canvas.AddImage(Art["rope"], new(side * 640, -330), name: "Rope").TakesTouches = false;
        var dog = canvas.AddButton(Art["dog"], position: new(-150, -420), name: "Dog").Node;
        dog.Require<Button>().Clicked += () =>
        {
            AudioController.PlaySound(CommonIndents.FunTouchSound);
            new FunTouchItem().Apply(dog);
        };
        var categories = Root.Add(new CategorySetter { _collectionsListBank = bank, List = list });
        canvas.Add(new TileDeleter
        {
            _circularScrollingList = list, _collectionsListBank = bank, _categorySetter = categories,
            _deleteAskPanel = DeleteAskPanel.AddTo(Root),
        });
        CategoriesPanel.AddTo(Root, canvas, categories);
        HomeButton.AddTo(canvas);
        // Comes last, when the categories panel already listens to the setter, so that the first
        // collection also updates the icon on its button.
        Root.Add(new SceneInitializer(categories));
    }

    /// <summary>Shows the collection with which the gallery was entered.</summary>
    sealed class SceneInitializer(CategorySetter categories) : Component
    {
        protected override void OnStart() => categories.SetCategory(StaticData.SelectedCollection);
    }
}
