namespace Game.MiniGames.Fashion.Fitting;

/// <summary>The boutique with its three mirrors: glasses, hats, clothes, shoes and jewellery for the doll on the podium.</summary>
[GameRecord(CabinetType.FITTING, WishTakerType.FITTING, Floor = Scenes.ReceptionFloor_1, Icon = "dress", Visits = "FITTING_Floor_1")]
[SceneName(nameof(Scenes.FittingScene))]
public sealed class FittingScene : Scene
{
    const float DollSize = 0.92f;

    static readonly StageArt art = new("minigames/fashion/fitting");
    static readonly Vector2 podium = new(0, -3.75f);

    static readonly ActionCameraPreset all = ActionCameraPreset.Around(new(0, -0.2f), new(15, 11.4f));

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, StageArt.Room, all);
        var hasNewClothes = false;
        Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_1, HasWork = () => hasNewClothes });
        Root.Add(new RandomMusicPlayer("fashion"));

        LivingRoom.AddTo(Root, art, "boutique", order: -100, () => new Spectator { Leaves = true });
        art.Put(Root, "mirror-glass", new(0, -2.9f), order: -60);
        art.Put(Root, "light", new(0, 0.4f), order: -55);
        art.Put(Root, "mirror-rim", new(0, -2.9f), order: -50);
        art.Put(Root, "podium", podium, order: -20);
        var doll = Root.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, podium, front: true, size: DollSize);
        foreach (var side in (float[])[-1, 1]) AddWing(doll, side);
        art.Put(Root, "curtain", new(-13, 0), order: 60);
        art.Put(Root, "curtain", new(13, 0), order: 60).FlipX = true;

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        var wardrobe = new FittingTabs(canvas, doll);
        canvas.AddCounterBeside(wardrobe.Things);
        if (EventsDataProvider.GetCurrentEvent() is { HasContent: true } feast)
            canvas.AddCounterBeside(wardrobe.Things, new(630, -92), type: feast.Currency);
        var mover = Root.Add(new CameraMover(camera, all,
            At(ItemType.Glasses, 650, 5.6f), At(ItemType.Hat, 680, 6.6f), At(ItemType.Dress, 355, 11, 1.36f), At(ItemType.Shoes, 100, 4.4f),
            At(ItemType.Earring, 610, 5.2f), At(ItemType.Beads, 520, 5), At(ItemType.Masks, 640, 5.2f)));
        var outfits = wardrobe.Holder.Add(new OutfitUI { _itemData = wardrobe.Items, Panels = wardrobe.Panels, _cameraMover = mover });
        var complete = canvas.AddButton("ui/buttons/round-positive", "ui/symbols/ok", position: new(-SidePanel.Width - 54, ApplyButton.Low),
            at: Engine.Interface.At.Right, name: "Complete");
        complete.Node.Add(new ButtonShaker());
        var show = Root.Add(new DollShow(doll));
        var touch = doll.Node.Add(new Hand());
        touch.tapOn += show.Giggle;
        wardrobe.Items.OnEquipped += show.Admire;
        wardrobe.Items.OnEquipped += (_, _) => hasNewClothes = true;
        var fitting = Root.Add(new FittingSceneController
        {
            doll = doll, _outfitUI = outfits, _completeButton = complete, Celebration = show.TurnAround,
        });
        fitting.OnPreAnimate += () =>
        {
            hasNewClothes = false; // they are saved now
            touch.ActivateCollider(false);
            foreach (var panel in (PanelMover[])[wardrobe.Things, wardrobe.Kinds]) Close(panel);
            mover.ResetToStart(0.9f);
        };
        wardrobe.Things.ShowPanel();
        wardrobe.Kinds.ShowPanel();
    }

    /// <summary>Closes a panel when the doll's look is decided. Taps on the leaving panel change and buy nothing more.</summary>
    static void Close(PanelMover panel)
    {
        panel.Node.AddFilling("Closed").Node.Add(new Image { Tint = Color.Clear });
        panel.HidePanel();
    }

    /// <summary>Adds a mirror at the side, which shows the doll from there.</summary>
    void AddWing(DollsSkinController doll, float side)
    {
        var place = new Vector2(side * 5.1f, -2.6f);
        art.Put(Root, "wing-glass", place, order: -60);
        var mask = Root.Add("Wing", place + new Vector2(0, 3.2f)).Add(Mask.Rectangle(new(3.3f, 6.4f), 1.6f));
        var reflection = Root.AddDoll(-1, place + new Vector2(-side * 0.1f, 0.62f), size: 0.6f);
        reflection.Node.Scale = new(reflection.Node.Scale.X * -side, reflection.Node.Scale.Y);
        (reflection.Doll.SortingOrder, reflection.Doll.Mask, reflection.Doll.Tint) = (-55, mask, Color.Hex("#E9EEFF"));
        reflection.Node.Add(new MirrorImage(doll));
        art.Put(Root, "wing-rim", place, order: -50);
    }

    /// <param name="height">The height at which the thing is worn, in pixels of the doll's art.</param>
    /// <param name="view">The height of the view, in units. The doll stands in the middle of what the panels leave free.</param>
    /// <param name="width">The least width of the view, for each unit of its height.</param>
    static (ItemType Type, Vector2 Middle, Vector2 Size) At(ItemType type, float height, float view, float width = 1.5f) =>
        (type, podium + new Vector2(0.1f * 1.78f * view, height * DollSize / 100), new(width * view, view));
}
