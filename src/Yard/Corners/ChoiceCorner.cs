/*
 * OnPlaced builds the panel and the sprite that shows the choice, OnStart then tops up the
 * diamonds and starts Play, which asks for a choice in an endless loop. The item ids tie the parts
 * together: the panel hands back an id, and Play uses it to find the button whose icon it copies.
 */
namespace Yard.Corners;

/// <summary>A panel in which a fruit is chosen and confirmed, again and again.</summary>
sealed class ChoiceCorner : Component
{
    /// <summary>
    /// Each index becomes an item id, here 0 to 10. The paid and locked items below continue at 11,
    /// so a longer list needs their ids moved up.
    /// </summary>
    static readonly string[] fruits = ["strawberry", "pineapple", "kiwi-fruit", "lemon", "cherries", "grapes", "tangerine", "blueberries",
        "red-apple", "banana", "lime"];

    SelectableItemsPanel panel = null!;
    Sprite chosen = null!;

    protected override void OnPlaced()
    {
        ChoiceItem[] items =
        [
            .. fruits.Select((fruit, i) => new ChoiceItem(i, "icons/" + fruit)),
            ChoiceItem.Paid(11, "icons/coconut", "yard-coconut"),
            new(12, "icons/watermelon") { Lock = LockType.Paid, UniqueID = "yard-watermelon", Price = 35 },
            new(13, "icons/popcorn") { Lock = LockType.SidekickLockedVip, SidekickID = 3 },
        ];
        var canvas = Node.AddCanvas("Panels").Node;
        canvas.AddCounter(staysVisible: false);
        panel = SelectableItemsPanel.AddTo(canvas, items, "Fruits");
        chosen = Node.Add("Chosen").Add(new Sprite());
        chosen.Node.Scale = new(3);
    }

    protected override void OnStart()
    {
        // Only lifts the count: 12 becomes 30, while 50 stays 50.
        if (ResourceSystem.GetResource(ResourceType.Diamonds).Count < 30) ResourceSystem.GetResource(ResourceType.Diamonds).Count = 30;
        Run(Play);
    }

    async Task Play()
    {
        while (true)
        {
            await panel.Choose(id =>
            {
                chosen.Picture = panel.SelectButtons[id].Node.GetBelow<LockView>()!.Icon.Picture;
                chosen.Node.PunchScale(0.3f, 0.5f, 4);
            });
            await Delay.Seconds(1);
        }
    }
}
