/*
 * Offers the dishes as a ring of cards and hands back the confirmed one. Choose builds the list,
 * which fills its cards through Show, then awaits an index into the dishes array and removes the
 * cards before returning. Show composes each picture from layers: ShowDrink and ShowFood decide
 * what goes where, and Put turns an anchor point into an image position.
 */
namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>The cards of the menu, each with the finished dish.</summary>
sealed class DishMenu(Node canvas, DishVariant[] dishes)
{
    /// <summary>Waits until the child has confirmed a card.</summary>
    public async Task<DishVariant> Choose(Node scene)
    {
        var cards = CardList.AddTo(canvas, dishes.Length, Show, new(480, 500), new(0, -205), name: "Dishes");
        FlyIn(cards.Node);
        var hints = DefaultHintService.Of(scene);
        hints.StartTapHint(canvas.Find("Dishes/DishesApply")!);
        var dish = dishes[await cards.Choose()];
        hints.CancelHint();
        AudioController.PlaySound("sfx_button_open_bottom_panel");
        await cards.Node.ScaleTo(0, 0.3f).With(Ease.InBack);
        cards.Node.Destroy();
        return dish;
    }

    /// <summary>Lets the cards fall into the middle, one after the other, and spread out. The ring can be turned afterwards.</summary>
    static void FlyIn(Node cards)
    {
        var ring = cards.Require<CircularList>();
        var tiles = ring.Boxes.Select(card => (Tile: card, card.Position.X)).ToArray();
        foreach (var (tile, x) in tiles) tile.Position = new(x / 2, 1000);
        // The ring is off during the flight, so that it doesn't place the cards itself. Their
        // target places were read before this, while its layout still stood.
        ring.Enabled = false;
        cards.Add(new PreviewAnimation(tiles) { Position = default, DurationStepForFly = 0.06f }).OnCompleted += () =>
        {
            // A card can be confirmed before the flight ends, and Choose then destroys the ring.
            if (!ring.IsAlive) return;
            ring.Enabled = true;
            ring.Place = ring.Chosen; // a card may have been tapped meanwhile
        };
    }

    void Show(Image card, int number)
    {
        card.Picture = null;
        // The copy keeps the loop steady while destroying children changes the list.
        foreach (var old in card.Node.Children.ToArray()) old.Destroy();
        var dish = dishes[number];
        var art = HealthyBarScene.Art;
        var place = card.Node.AddFrame("Dish").Node;
        place.Scale = new(0.9f);
        place.AddLabel(LocalizationManager.GetString($"dish_{dish.Kind}"), new(0, 226), 42, box: new(400, 60)).TakesTouches = false;
        if (dish.Juices.Length > 0) ShowDrink();
        else ShowFood();

        void ShowDrink()
        {
            var glass = $"glass-{(dish.Kind == DishType.Smoothie ? 1 : 0)}-";
            var juice = ItemData.JuiceOf(dish.Juices[^1]);
            foreach (var layer in (string[])["back", "juice", "front"])
                Put(glass + layer, new(0, -14), 0.84f).Tint = layer == "juice" ? juice : Color.White;
            for (var i = 0; i < dish.Juices.Length; i++)
            {
                // Centres the row and raises every second picture: three juices lie at x -106, 0
                // and 106, with y -174, -158 and -174.
                var picture = place.AddImage(ItemData.PictureOf(dish.Juices[i]),
                    new((i - (dish.Juices.Length - 1) / 2f) * 106, -174 + (i % 2) * 16), new(126));
                (picture.TakesTouches, picture.KeepsShape) = (false, true);
            }
        }

        void ShowFood()
        {
            var isSandwich = dish.Kind == DishType.Sandwich;
            var (scale, foot) = isSandwich ? (0.6f, new Vector2(0, -150)) : (0.62f, new Vector2(0, 10));
            if (!isSandwich) Put(dish.Base + "-back", foot, scale);
            else Put(dish.Base, foot, scale);
            // Places are in units of 100 pixels. In a sandwich, (1, 0.5) lands at (0, -150) + (60,
            // 30) = (60, -120). Fillings go in between a bowl's back and front.
            foreach (var group in dish.Groups)
                foreach (var at in group.Places) Put(group.Picture, foot + at * 100 * scale, scale * group.Scale);
            if (!isSandwich) Put(dish.Base + "-front", foot, scale);
        }

        Image Put(string name, Vector2 at, float scale)
        {
            var picture = Picture.Load(art[name]);
            var anchor = ArtPoints.Anchor(art[name]) ?? picture.Pivot;
            // Shifts the centre so that the anchor, whose y counts from the top, lies on the given
            // point. A 200 by 100 picture anchored at (100, 100) with scale 0.5 moves up by 25.
            var middle = new Vector2(picture.Size.X / 2 - anchor.X, anchor.Y - picture.Size.Y / 2) * scale;
            // The glass layers share one centre, or they would drift apart.
            if (name.StartsWith("glass")) middle = default;
            var image = place.AddImage(picture, at + middle, picture.Size * scale);
            image.TakesTouches = false;
            return image;
        }
    }
}
