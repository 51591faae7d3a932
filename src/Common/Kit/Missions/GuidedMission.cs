namespace Common.Kit.Missions;

/// <summary>
/// A mission written from top to bottom. Each thing that the child has to do is one awaited line, with its hint, its zone and its icon at
/// the left edge: <c>await Drag(spoon, bowl.SugarZone, Step.Sugar)</c>. The mission ends when <see cref="Play"/> does.
/// </summary>
public abstract class GuidedMission : MissionBase
{
    /// <summary>The step that is marked at the left edge, so that its icon bounces only once.</summary>
    Enum? shown;

    protected DefaultHintService Hints => field ??= DefaultHintService.Of(Node);

    /// <summary>The scene's steps and progress bar; null if the game has none.</summary>
    protected DefaultUIService? UI => field ??= Node.Scene!.Root.GetBelow<DefaultUIService>();

    /// <summary>The name of this step in the analytics; null for steps in which the child only watches.</summary>
    protected virtual Enum? AnalyticsStep => null;

    protected abstract Task Play();

    /// <summary>If <see cref="Play"/> fails, the error is logged and the next mission begins.</summary>
    protected sealed override void Mission() => Run(async () =>
    {
        try
        {
            if (AnalyticsStep != null) CustomAnalyticsService.SendMinigameStepByCurrentScene(AnalyticsStep);
            await Play();
        }
        finally
        {
            End();
        }
    });

    /// <summary>Waits until the child has carried an item to its place. The item stays there, out of the hand, for what follows.</summary>
    /// <param name="grip">The way from the item's place to the point where the helping hand takes it.</param>
    protected Task Drag(DragToZone item, DragZoneObject zone, Enum? stage = null, Vector2 grip = default) => WaitFor(stage, done =>
    {
        void Arrive(DragNDrop2DTarget place) => done();
        item.AddAndShowTargetZone(zone);
        item.OnSuccessDrag += Arrive;
        item.Enable();
        Hints.StartDragNDropHintToDragZone(item, zone, grip);
        return () =>
        {
            item.OnSuccessDrag -= Arrive;
            item.Disable();
            item.RemoveAndHideTargetZone(zone);
        };
    });

    /// <summary>Shows an ingredient, waits until the child has carried it to its place, empties it there, and lets it leave.</summary>
    /// <param name="empty">Runs while the ingredient is tipped.</param>
    protected async Task Add(Ingredient ingredient, DragZoneObject zone, Func<Task> empty, Enum? stage = null)
    {
        await ingredient.Show();
        await Drag(ingredient.DragToZone, zone, stage, ingredient.Grip);
        await ingredient.PourAt(zone.Node.WorldPosition, empty);
        await ingredient.Hide();
    }

    /// <summary>Waits until the child has tapped something. The first tap counts, even if it slips off the thing.</summary>
    /// <param name="hint">The place where the helping hand taps, if it isn't the middle of the thing.</param>
    /// <param name="part">A part of the thing, such as a lid, which the child may also drag instead of tapping.</param>
    protected Task Tap(PointerEventsObserver button, Enum? stage = null, Node? hint = null,
        DragNDrop2D? part = null) => WaitFor(stage, done =>
    {
        void Hear(PointerEventKind kind, PointerEvent e)
        {
            if (kind == PointerEventKind.Up) done();
        }
        button.OnPointerEvent += Hear;
        part?.OnEndDrag += done;
        part?.EnableDrag(true);
        Hints.StartTapHint(hint ?? button.Node);
        return () =>
        {
            button.OnPointerEvent -= Hear;
            part?.OnEndDrag -= done;
            part?.EnableDrag(false);
        };
    });

    /// <summary>
    /// Waits until a process is full, in which the child stirs, sprinkles or holds a button. The progress bar shows how far it is.
    /// </summary>
    /// <param name="hint">The place where to stir or press, if it isn't the thing that the child touches.</param>
    protected Task Fill(FillProcess process, Enum? stage = null, Action<float>? changed = null, Node? hint = null) => WaitFor(stage, done =>
    {
        void Change(float share)
        {
            UI?.UpdateProgressFill(share);
            changed?.Invoke(share);
        }
        process.Percent.OnValueChanged += Change;
        process.OnFullyMixed += done;
        process.Enable(true);
        UI?.ShowProgressBar(true);
        process.StartHint(Hints, hint);
        return () =>
        {
            process.Enable(false);
            process.OnFullyMixed -= done;
            process.Percent.OnValueChanged -= Change;
            UI?.ShowProgressBar(false);
        };
    });

    /// <summary>
    /// Waits until the child has chosen from a panel and confirmed. The child may change its mind; the first open item is chosen from the
    /// start.
    /// </summary>
    /// <param name="put">Puts the chosen item on stage, in place of the one before.</param>
    /// <returns>The number of the confirmed item.</returns>
    protected async Task<int> Choose(SelectableItemsPanel panel, Func<int, Task> put)
    {
        Hints.StartSelectionPanelHint(panel);
        var id = await panel.Choose(put);
        Hints.CancelHint();
        return id;
    }

    /// <inheritdoc cref="Choose(SelectableItemsPanel, Func{int, Task})"/>
    protected Task<int> Choose(SelectableItemsPanel panel, Action<int> put) => Choose(panel, id =>
    {
        put(id);
        return Task.CompletedTask;
    });

    /// <summary>
    /// Waits until the child has pulled something out of a panel and brought it to one of the places. The panel stays open for the next
    /// thing.
    /// </summary>
    /// <param name="whenLetGo">Whether the thing stays exactly where it was let go over a place, as for decorating.</param>
    /// <param name="reach">
    /// The distance within which the thing arrives at the nearest place when it is let go, for places that lie close together.
    /// </param>
    protected async Task<PulledThing> Pull(PullPanel panel, IReadOnlyList<DragZoneObject> places, Enum? stage = null,
        bool whenLetGo = false, float reach = 0)
    {
        PulledThing? pulled = null;
        await WaitFor(stage, done =>
        {
            Hints.StartPullHint(panel, places[0]);
            Run(async () =>
            {
                pulled = await panel.Bring(places, whenLetGo, reach);
                done();
            });
            return () => { };
        });
        return pulled!.Value;
    }

    /// <summary>Waits until the child has chosen from several categories, as often as it likes, and confirmed the whole.</summary>
    /// <param name="put">Puts an item of a category on stage, in place of the one before.</param>
    protected async Task Choose(CategoryBar bar, Action<int, int> put)
    {
        Hints.StartSelectionPanelHint(bar);
        await bar.Choose(put);
        Hints.CancelHint();
    }

    /// <summary>
    /// Lets the steps slide in at the left edge, with this one marked. What the child has to do shows its step by itself; call this before it
    /// for something that still has to come on stage, so that both come together.
    /// </summary>
    protected void ShowStep(Enum? stage)
    {
        if (stage == null || stage.Equals(shown)) return;
        shown = stage;
        UI?.SetIngredientAsCurrentHandled(stage);
        UI?.ShowRecipePanel(true);
    }

    /// <param name="begin">Starts to listen to the child, and returns the action that stops listening.</param>
    async Task WaitFor(Enum? stage, Func<Action, Action> begin)
    {
        var isDone = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        ShowStep(stage);
        var end = begin(() => isDone.TrySetResult());
        await isDone.Task;
        end();
        Pointer.SetFree();
        Hints.CancelHint();
        shown = null;
        if (stage != null) UI?.SetIngredientAsPassed(stage);
        if (stage != null) UI?.ShowRecipePanel(false);
    }
}
