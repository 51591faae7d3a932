namespace Game.MiniGames.IceCream;

/// <summary>The base of the recipes' missions, with what they share: adding, stirring, blending and freezing.</summary>
abstract class RecipeMission(DefaultCameraService camera) : GuidedMission
{
    const float ToFridge = 1, IntoFridge = 0.5f;

    /// <summary>The way of the freezer from the table out of sight.</summary>
    static readonly Vector2 fridgeWay = new(9, 0);
    static readonly ActionCameraPreset putInFridge = ActionCameraPreset.OnStage(480, 130, 1900, 1000),
        fridgeFocus = ActionCameraPreset.OnStage(1180, 130, 1900, 960);

    protected DefaultCameraService Camera => camera;

    /// <summary>
    /// Offers an ingredient, which the child carries to its zone. The camera moves close while it is emptied, and back when it leaves.
    /// </summary>
    /// <param name="empty">Called while the ingredient is tipped.</param>
    protected async Task Add(Ingredient item, DragZoneObject zone, Func<Task> empty, Enum? step, ActionCameraPreset shown,
        ActionCameraPreset near, ActionCameraPreset? after = null)
    {
        ShowStep(step);
        camera.Show(shown).Forget();
        await item.Show();
        await Drag(item.DragToZone, zone, step, item.Grip);
        await Task.WhenAll(camera.Show(near), item.MoveOver(zone.Node.WorldPosition));
        await item.TipOut(empty);
        await Task.WhenAll(camera.Show(after ?? shown), item.Hide());
    }

    /// <summary>Lets the child stir until everything in the bowl is mixed.</summary>
    protected async Task Stir(MixingBowl bowl, Enum? step, ActionCameraPreset near, Action<float>? changed = null)
    {
        ShowStep(step);
        await Task.WhenAll(camera.Show(near), bowl.ShowSpoon());
        await Fill(bowl.Stirring, step, share =>
        {
            bowl.Dissolve(share);
            changed?.Invoke(share);
        });
        await bowl.HideSpoon();
    }

    /// <summary>Lets the child start the blender with a tap. The bar that fills while it works is there before that.</summary>
    /// <param name="near">The framing while the blender waits for the tap.</param>
    /// <param name="working">The framing while the blender works.</param>
    /// <param name="isOpen">Whether the lid goes on after the tap, not before it.</param>
    /// <param name="begins">Called when the blender begins to work.</param>
    protected async Task Blend(KitchenBlender blender, Color into, ActionCameraPreset near, ActionCameraPreset working, bool isOpen = false,
        Action? begins = null)
    {
        await Task.WhenAll(camera.Show(near), isOpen ? Task.CompletedTask : blender.PutLidOn());
        UI?.ShowProgressBar(true);
        await Tap(blender.Button, part: isOpen ? blender.LooseLid : null);
        void Show(float share) => UI?.UpdateProgressFill(share);
        blender.Percent.OnValueChanged += Show;
        var move = camera.Show(working);
        if (isOpen) await blender.PutLidOn();
        begins?.Invoke();
        await Task.WhenAll(move, blender.Blend(into));
        blender.Percent.OnValueChanged -= Show;
        UI?.ShowProgressBar(false);
    }

    /// <summary>
    /// Lets the child put an item into the freezer. Released over the freezer or thrown there, the item goes in, also if the child only taps
    /// it or the freezer; anywhere else it returns. The freezer is open before the item can be taken.
    /// </summary>
    /// <param name="beside">The place of the item beside the freezer, in the world.</param>
    /// <param name="size">The size of the item inside the freezer, compared with now.</param>
    /// <param name="frozen">Called behind the closed door, when the item is frozen.</param>
    /// <param name="sound">The sound of the item when it is put in and taken out.</param>
    protected async Task Freeze(Node item, Fridge fridge, Vector2 beside, float size, Action? frozen = null, string sound = "")
    {
        var drag = item.Get<DragNDrop2D>() ?? item.Add(new DragNDrop2D());
        drag.KeepsGrip = true;
        drag.EnableDrag(false);
        LiftShadowOf(item);
        var (full, order) = (item.Scale, item.Get<SortingGroup>());
        AudioLauncher.PlaySound(Ingredient.MoveSound);
        await Task.WhenAll(camera.Show(putInFridge), Move(beside, ToFridge), Bring(fridge));
        await fridge.Open();
        await LetGoOver(drag, fridge);
        var outside = order?.SortingOrder ?? 0;
        if (sound != "") AudioController.PlaySound(sound);
        await Task.WhenAll(camera.Show(fridgeFocus), PutIn());
        if (order != null) order.SortingOrder = 0;
        await fridge.Close();
        await fridge.Work();
        frozen?.Invoke();
        await fridge.Open();
        if (order != null) order.SortingOrder = outside;
        AudioLauncher.PlaySound(Ingredient.MoveSound);
        if (sound != "") AudioController.PlaySound(sound);
        await Task.WhenAll(camera.Show(putInFridge), TakeOut());
        item.Require<DraggableShadow>().Show();
        await fridge.Close();
        fridge.Node.MoveBy(fridgeWay, ToFridge).With(Ease.InSine).OnDone(() => fridge.Node.Active = false);

        Task Move(Vector2 to, float seconds) => item.MoveTo(to, seconds).With(Ease.InOutSine).AsTask();

        async Task PutIn()
        {
            // The thing shrinks before it arrives, because in its full size it would stick out of the freezer.
            await Task.WhenAll(Move(fridge.ShelfFor(item.Require<Collider>().Bounds.Height * size), 2 * IntoFridge),
                item.ScaleTo(full * size, IntoFridge).With(Ease.OutSine).AsTask());
            await Delay.Seconds(IntoFridge);
        }

        async Task TakeOut()
        {
            await Task.WhenAll(Move(beside, ToFridge), item.ScaleTo(full, ToFridge).With(Ease.InSine).AsTask());
        }
    }

    /// <summary>Lets the shadow of a thing fade while the thing is carried.</summary>
    protected static void LiftShadowOf(Node item)
    {
        if (item.Get<DraggableShadow>() != null) return;
        item.Add(new DraggableShadow(item.Children.First(part => part.Name.EndsWith("-shadow", StringComparison.Ordinal))
            .Require<Sprite>()));
    }

    /// <summary>Moves the freezer onto the table, if it is not there.</summary>
    static Task Bring(Fridge fridge)
    {
        if (fridge.Node.Active) return Task.CompletedTask;
        fridge.Node.Active = true;
        fridge.Node.Position += fridgeWay;
        return fridge.Node.MoveBy(-fridgeWay, ToFridge).With(Ease.OutSine).AsTask();
    }

    async Task LetGoOver(DragNDrop2D item, Fridge fridge)
    {
        var (door, isIn) = (fridge.Node.Require<Collider>(), false);
        void Test()
        {
            isIn = item.WasTapped || door.Bounds.Overlaps(item.GoalArea.Join(item.LandingArea));
            if (!isIn) item.ReturnToBackPosition();
        }
        item.SaveCurrentPositionAsReturn();
        item.OnEndDrag += Test;
        item.IsNeededAt = door.Contains;
        item.EnableDrag(true);
        Hints.StartDragNDropHintFor(item, () => fridge.Middle, item.Node.Require<Collider>().Bounds.Center - item.Node.WorldPosition);
        await Delay.Until(() => isIn);
        item.OnEndDrag -= Test;
        item.EnableDrag(false);
        Hints.CancelHint();
    }
}
