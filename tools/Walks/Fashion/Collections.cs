/*
 * Fills the gallery with known pictures, looks through three collections, and checks that a bag
 * goes only after a Yes. Prepare adds photos and tops up the bags; Play tops the bags up again,
 * because each run ends with one fewer. Its checks compare with made.Length, so they need the
 * collection to hold no more bags than that list.
 */
using Game.MiniGames.Fashion.Collections;

namespace Walks.Fashion;

/// <summary>The child's own pictures in the gallery: it looks at them, and throws one away.</summary>
sealed class Collections : WalkThrough
{
    const int Photos = 4;

    static readonly string[] made = ["accessories/bags-0", "accessories/bags-4", "accessories/bags-2"];

    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.COLLECTIONS;
    public override int Reward => 0;

    protected override void Prepare()
    {
        base.Prepare();
        for (var i = 0; i < Photos; i++)
            SpritesRepository.AddToRepository(CollectionType.PhotoRoom, Picture.Load($"minigames/fashion/photo/scene-{i}"));
        MakeBags();
    }

    /// <summary>Makes bags until there are enough: some may have been thrown away.</summary>
    static void MakeBags()
    {
        // Skipping as many names as there are bags adds just the shortfall: with two bags kept
        // only the third name is loaded, with three or more none.
        foreach (var bag in made.Skip(SpritesRepository.GetTextureCount(CollectionType.Bags)))
            SpritesRepository.AddToRepository(CollectionType.Bags, Picture.Load(bag));
    }

    protected override void Enter(Child child)
    {
        child.Start(Floor);
        child.Tap("To COLLECTIONS");
    }

    protected override void Play(Child child)
    {
        MakeBags();
        Choose(child, CollectionType.PhotoRoom);
        Choose(child, CollectionType.Hair);
        Choose(child, CollectionType.Bags);
        child.Tap("Picture1"); // next to the newest one
        child.Wait(1);
        ThrowAway(child, "No");
        child.Expect(SpritesRepository.GetTextureCount(CollectionType.Bags) == made.Length, "a picture is gone that was to stay");
        ThrowAway(child, "Yes");
        child.Expect(SpritesRepository.GetTextureCount(CollectionType.Bags) == made.Length - 1, "the picture is still there");
        // The repository was counted above; this waits for the row on the screen, which keeps a
        // length of its own.
        child.Await(() => World.Scene!.Root.GetBelow<CollectionsListBank>()!.DataLenght == made.Length - 1, "shorter row of pictures");
    }

    /// <summary>
    /// Deletes whatever picture is centred, so the wanted one must be in the middle before the
    /// call. The answer is the name of the button to tap, and with "No" the picture has to stay.
    /// </summary>
    static void ThrowAway(Child child, string answer)
    {
        child.Tap(World.Scene!.Root.GetBelow<CollectionsList>()!.GetCenteredBox().DeleteButton.Node);
        child.Tap(answer);
        child.Wait(1);
    }

    static void Choose(Child child, CollectionType collection)
    {
        child.Tap("Categories");
        child.Tap(collection.ToString());
        var bank = World.Scene!.Root.GetBelow<CollectionsListBank>()!;
        child.Await(() => bank.CollectionType == collection, $"picture of {collection}");
        child.Wait(1);
    }

    /// <summary>Doesn't go back to a floor, because the gallery wasn't entered from one.</summary>
    protected override void Leave(Child child)
    {
        if (SceneLoaderBase.GetPreviousSceneName() == Floor.ToString()) child.Tap("Home");
        else child.Start(Floor);
    }
}
