/*
 * Makes a bucket of popcorn: the guide leads until the categories open, then Take chooses one
 * thing from each of five categories. The numbers it returns are compared with the pictures on the
 * stand and with the heap's syrup. Only then is the whole bucket confirmed with the green button.
 * IsOpen and IsGreen tell when the next tap can come.
 */
using Game.MiniGames.Kitchen.Popcorn;
using Game.MiniGames.Kitchen.Popcorn.Bucket;
using Game.MiniGames.Kitchen.Popcorn.Items;

namespace Walks.Kitchen;

/// <summary>A bucket of popcorn from the roof's kiosk.</summary>
sealed class Popcorn : WalkThrough
{
    public override Scenes Floor => Scenes.ReceptionFloor_Roof;
    public override CabinetType Entry => CabinetType.COOKING_POPCORN;
    protected override bool IsAdmired => true;

    protected override void Play(Child child)
    {
        var pot = World.Scene!.Root.GetBelow<CornPot>()!;
        child.PlayAlong(() => IsOpen("Category"));
        child.Expect(pot.Corns.All(corn => corn.IsPopped), "some of the corn is still raw");
        var bucket = Take(child, "Bucket", 8);
        var drink = Take(child, "Drink", 6);
        var syrup = Take(child, "Syrup", 6);
        var berry = Take(child, "Berry", 6);
        var sweet = Take(child, "Candy", 10);
        var seen = child.Sees(child.Find("BucketStand"));
        // Candy numbers split into two parts, a half and a remainder: 7 becomes candy-3-1.
        string[] wanted =
            [$"bucket-{bucket}", $"drink-{drink}", $"berry-{berry}", $"candy-{sweet / 2}-{sweet % 2}", "syrup", "bucket-heap"];
        foreach (var thing in wanted) child.Expect(seen.Contains(thing), $"{thing} is missing");
        // The picture only shows that there is syrup, so which one it is comes from the heap.
        child.Expect(child.Find("BucketStand").GetBelow<PopCornHeap>()!.Syrup == syrup, "it is another syrup");
        child.Await(() => IsGreen, "green button");
        child.Tap("Apply");
        child.AwaitWinPanel();
    }

    /// <summary>Opens a category, takes one of its things, and goes back to the categories.</summary>
    static int Take(Child child, string category, int count)
    {
        // Limits the pick to buttons that are available and numbered below count.
        var open = World.Scene!.Root.Find(category)!.Require<SelectableItemsPanel>()
            .SelectButtons.Where(button => button.IsAvailable && button.Id < count);
        var number = child.Pick([.. open]).Id;
        child.Await(() => IsOpen("Category"), "categories");
        child.Wait(0.6f);
        // Category buttons carry the enum's number, while panels and their items carry its name.
        child.Tap("Category" + (int)Enum.Parse<PopCornCustomType>(category));
        child.Await(() => IsOpen(category), category);
        child.Wait(0.8f);
        child.Tap(category + number);
        // Syrup gets a longer wait than the other things before the green button is looked for.
        child.Wait(category == "Syrup" ? 3.6f : 1);
        child.Await(() => IsGreen, "green button");
        child.Tap("Apply");
        return number;
    }

    /// <summary>
    /// A missing node or panel counts as closed, so this can be polled before the panel exists.
    /// </summary>
    static bool IsOpen(string panel) => World.Scene!.Root.Find(panel)?.Get<SelectableItemsPanel>()?.Mover.IsShown == true;

    static bool IsGreen => World.Scene!.Root.GetBelow<ApplyButton>()!.IsShown;
}
