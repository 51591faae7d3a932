using Common.Kit.FreshBar;
using Game.MiniGames.Arcade.HealthyBar;
using Game.Reception.Hub.Transition;
using Bar = Game.MiniGames.Arcade.HealthyBar;
using Blender = Common.Kit.FreshBar.Blender;
using ItemType = Common.Kit.FreshBar.ItemType;

namespace Tests.Game.MiniGames;

public class HealthyBarTests
{
    readonly HeadlessHost host = new();

    T Find<T>() where T : class => host.Scene.Root.GetBelow<T>()!;

    /// <summary>Opens the bar and begins a dish, without the menu.</summary>
    void Make(DishType kind, int id)
    {
        Preferences.SetInt(TransitionSavePickDish.DishKey, (int)kind);
        host.Start("HealthyBar").Run(1);
        host.Find("Dishes").Destroy();
        host.Scene.Root.Get<HealthyBarController>()!.StartCookFood(DishData.Of(kind)[id]);
    }

    /// <summary>Drops pieces into the blender, as if the child had carried them there.</summary>
    void Throw(int pieces)
    {
        for (var i = 0; i < pieces; i++) Find<Blender>().Slot.NextState();
    }

    [Theory]
    [InlineData(3, "smoothie")]
    [InlineData(1, "salad")]
    [InlineData(4, "fresh juice")] // the bar makes no cakes
    public void The_menu_offers_the_kind_of_dish_that_was_chosen(int kind, string expected)
    {
        Preferences.SetInt(TransitionSavePickDish.DishKey, kind);
        host.Start("HealthyBar").Run(2).Tap("DishesApply").Run(1);
        var dish = host.Scene.Root.Get<HealthyBarController>()!.Dish!;
        Assert.Equal(expected, dish.Kind switch { DishType.Smoothie => "smoothie", DishType.Salads => "salad", _ => "fresh juice" });
    }

    [Fact]
    public void Every_ingredient_has_a_picture_and_every_kind_at_least_four_dishes()
    {
        Assert.Equal((int)ItemType.None, ItemData.Count);
        Assert.All(Enumerable.Range(0, ItemData.Count),
            item => Assert.True(Picture.Exists(ItemData.PictureOf((ItemType)item)), $"{(ItemType)item}"));
        Assert.All((DishType[])[DishType.Fresh, DishType.Smoothie, DishType.Salads, DishType.Sandwich],
            kind => Assert.True(DishData.Of(kind).Length >= 4));
    }

    [Theory]
    [InlineData(1.4f, 0, "Tomato", true)]
    [InlineData(1.5f, 0, "Tomato", false)]
    [InlineData(0, 1, "Tomato", false)]
    [InlineData(0, 0, "Cheese", false)]
    public void A_place_takes_only_what_fits(float away, float turn, string ingredient, bool isTaken)
    {
        var type = Enum.Parse<ItemType>(ingredient);
        Make(DishType.Salads, 0);
        var root = host.Scene.Root;
        var slot = root.Add("Place").Add(new global::Common.Kit.FreshBar.Slot { Type = ItemType.Tomato });
        var piece = Bar.Item.AddTo(root, new(away, 0), 0);
        piece.SetSettings(ItemData.PictureOf(type), type);
        piece.Node.Rotation = turn;
        piece.Drag.BeginDrag();
        Assert.Equal(isTaken, MoveController.Check(piece, slot));
    }

    /// <summary>It taps all the time, also while the plate is away.</summary>
    [Fact]
    public void Who_taps_only_the_blender_and_the_cup_makes_a_smoothie()
    {
        Make(DishType.Smoothie, 1);
        host.Run(3);
        var blender = Find<Blender>();
        for (var taps = 0; taps < 200 && !blender.IsFinished; taps++) host.Tap(HeadlessHost.PlaceOf(blender.Slot.Node)).Run(0.25f);
        host.Run(6.5f);
        Assert.Equal(0, Find<Fresh>().Liquid.Level);
        host.Tap(Camera.Main!.ToScreen(Find<Fresh>().Mouth - new Vector2(0, 2))).Run(5);
        Assert.True(Find<Fresh>().Liquid.Level > 0.8f);
    }

    [Theory]
    [InlineData(DishType.Smoothie)]
    [InlineData(DishType.Salads)]
    public void Each_of_the_twelve_pieces_sounds_a_tone_higher(DishType kind)
    {
        Make(kind, 0);
        var notes = new List<Voice>();
        host.Stepped += () => notes.AddRange(Sound.Voices.Where(voice => voice.Clip.Name.EndsWith("healthybar/note")).Except(notes));
        var place = kind == DishType.Salads ? Find<Product>().ItemsInDishes[0].Slots[2].Node : Find<Blender>().Slot.Node;
        for (var taps = 0; taps < 300 && notes.Count < 12; taps++) host.Tap(HeadlessHost.PlaceOf(place)).Run(0.25f);
        host.Run(5);
        Assert.Equal(Enumerable.Range(0, 12).Select(MusicalScale.Pitch), notes.Select(note => note.Pitch));
    }

    [Fact]
    public void A_smoothie_is_blended_once_for_each_ingredient_and_poured_after_the_last()
    {
        Make(DishType.Smoothie, 0);
        var blender = Find<Blender>();
        var mixes = 0;
        blender.CompleteMix += () => mixes++;
        for (var round = 1; round <= 3; round++)
        {
            host.Run(2);
            Throw(4);
            host.Run(0.7f);
            Assert.Equal(round - 1, mixes);
            if (round == 1) host.Run(1.25f); // milk is poured first, and its bottles are put away
            host.Run(0.2f);
            Assert.Equal((round, true, round == 3), (mixes, blender.InProsess, blender.IsFinished));
            host.Run(5.2f);
            Assert.True(blender.InProsess);
            host.Run(1);
            Assert.False(blender.InProsess);
            if (round < 3) host.Tap("Blender/Jug").Run(3); // nothing to pour yet
        }
        Assert.Equal(0, Find<Fresh>().Liquid.Level);
        var poured = 0f;
        blender.MovePartOnPosition += _ => poured = (float)Time.Now;
        var tapped = (float)Time.Now;
        host.Tap("Blender/Jug").Tap("Blender/Jug").Run(4);
        Assert.Equal(2.7f, poured - tapped, 0.15f);
        Assert.Equal(1, Preferences.GetInt("Blender"));
    }

    [Fact]
    public void The_next_fruit_adds_to_the_smoothie_that_is_there()
    {
        Make(DishType.Smoothie, 2);
        host.Run(2);
        Throw(4);
        host.Run(9);
        var jug = Find<KitchenBlender>().Liquid;
        var before = jug.Level;
        Throw(1);
        host.Run(2);
        Assert.True(jug.Level > before, $"{before} became {jug.Level}");
    }

    [Fact]
    public void A_quick_child_gets_the_straw_that_it_has_tapped()
    {
        Make(DishType.Fresh, 0);
        var served = 0;
        Find<TubuleManager>().IsFinished += () => served++;
        Find<TubuleManager>().Init(0);
        host.Run(3).Tap("Straws3").Run(0.1f).Tap("StrawsApply").Run(0.1f);
        Assert.Equal(0, served);
        host.Run(2);
        Assert.Equal((1, 3), (served, Find<Fresh>().Tubule));
    }

    [Fact]
    public void A_full_blender_holds_one_piece_too_many_and_uses_up_the_rest()
    {
        Make(DishType.Fresh, 0);
        var blender = Find<Blender>();
        Throw(6);
        Assert.Equal(4, blender.Pieces);
        blender.AddItem(ItemType.Orange);
        blender.AddItem(ItemType.Orange);
        Assert.Equal(5, blender.Pieces);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.25f)]
    [InlineData(0.4f)]
    [InlineData(1)]
    public void Tapped_pieces_fly_to_their_places_however_quickly_they_are_tapped(float pause)
    {
        Make(DishType.Salads, 0);
        host.Run(5);
        var leaves = host.Scene.Root.AllBelow<Bar.Item>().Where(piece => piece.Type == ItemType.Lettuce).ToArray();
        foreach (var leaf in leaves) host.Tap(HeadlessHost.PlaceOf(leaf.Node)).Run(pause);
        host.Run(1.5f);
        Assert.DoesNotContain(leaves, leaf => leaf.CanDrag);
        Assert.Equal(3, Find<Product>().ItemsInDishes[0].Slots.Count(place => place.Picture!.Tint == Color.White));
    }

    /// <summary>The first place for a leaf is at the left of the bowl.</summary>
    [Theory]
    [InlineData(7.5f, -2, true)]
    [InlineData(3.5f, -3.8f, true)]
    [InlineData(3, 4, false)]
    public void A_piece_finds_its_place_from_anywhere_in_the_bowl(float x, float y, bool isTaken)
    {
        Make(DishType.Salads, 0);
        host.Run(5);
        var leaf = host.Scene.Root.AllBelow<Bar.Item>().First(piece => piece.Type == ItemType.Lettuce);
        host.Drag(HeadlessHost.PlaceOf(leaf.Node), Camera.Main!.ToScreen(new(x, y))).Run(1);
        Assert.Equal(isTaken, Find<Product>().ItemsInDishes[0].Slots[0].Picture!.Tint == Color.White);
        Assert.Equal(!isTaken, leaf.CanDrag);
    }

    /// <summary>The bread is so long that it nearly reaches the board from its plate.</summary>
    [Theory]
    [InlineData(-4.5f, false)]
    [InlineData(-2, true)]
    public void Bread_can_be_put_back_on_its_plate(float x, bool isTaken)
    {
        Make(DishType.Sandwich, 0);
        host.Run(5);
        var bread = host.Scene.Root.AllBelow<Bar.Item>().First(piece => piece.Type == ItemType.Bread);
        host.Drag(HeadlessHost.PlaceOf(bread.Node), Camera.Main!.ToScreen(new(x, -4.3f))).Run(1);
        Assert.Equal(!isTaken, bread.CanDrag);
    }

    [Theory]
    [InlineData(DishType.Salads)]
    [InlineData(DishType.Fresh)]
    public void Pieces_come_when_the_dish_is_touched(DishType kind)
    {
        Make(kind, 0);
        host.Run(5);
        var dish = kind == DishType.Salads ? new Vector2(3.5f, -3.5f) : new(4.7f, -1);
        for (var i = 0; i < 2; i++) host.Tap(Camera.Main!.ToScreen(dish)).Run(0.5f);
        host.Run(1);
        Assert.Equal(2, host.Scene.Root.AllBelow<KitchenItem>().First(plate => plate.Items.Any(piece => !piece.CanDrag))
            .Items.Count(piece => !piece.CanDrag));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(-2, false)] // the table, which hides her legs
    public void The_guest_is_pleased_when_she_is_touched(float height, bool isSeenThere)
    {
        Make(DishType.Salads, 0);
        host.Run(2).Tap(Camera.Main!.ToScreen(new(-0.4f, height))).Run(0.1f);
        Assert.Equal(isSeenThere, Sound.Voices.Any(voice => voice.Clip.Name.Contains("ex_")));
    }

    [Fact]
    public void Honey_is_spread_once_however_often_the_pot_is_tapped()
    {
        Make(DishType.Sandwich, 2);
        host.Run(1);
        var pot = Find<HonneyPot>();
        var spread = 0;
        pot.Finish += () => spread++;
        pot.Node.Position = new(-4, -3);
        pot.Init();
        host.Run(0.5f).Tap(pot.Node.Name).Tap(pot.Node.Name).Run(5);
        Assert.Equal(0, spread);
        host.Tap(pot.Node.Name).Run(9);
        Assert.Equal((1, 1), (spread, Preferences.GetInt("Honney")));
    }

    [Fact]
    public void A_served_dish_is_paid_once_also_to_who_leaves_before_the_panel_comes()
    {
        Make(DishType.Salads, 1);
        var diamonds = ResourceSystem.GetResource(ResourceType.Diamonds);
        var before = diamonds.Count;
        var bar = host.Scene.Root.Get<HealthyBarController>()!;
        bar.ShowFinalPanel(Find<Product>().Node);
        bar.ShowFinalPanel(Find<Product>().Node);
        Assert.False(Preferences.HasKey(TransitionSavePickDish.DishKey));
        Assert.Equal(before + 20, diamonds.Count);
        host.Run(1.9f);
        Assert.Equal((before + 20, null), (diamonds.Count, host.Scene.Root.Find("OK")));
        host.Run(1);
        Assert.Equal((before + 20, true), (diamonds.Count, host.Scene.Root.Find("OK") != null));
    }
}
