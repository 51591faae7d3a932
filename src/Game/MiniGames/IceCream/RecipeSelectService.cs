namespace Game.MiniGames.IceCream;

/// <summary>Offers the recipes and sets up the chosen one behind a covered screen. If that fails, the cards come back.</summary>
sealed class RecipeSelectService : Component
{
    const float DelayBeforeFade = 0.5f;

    /// <summary>Frames behind the covered screen, in which the new pictures are drawn for the first time.</summary>
    const int FramesBehindFade = 3;

    public required RecipeUIService UI { get; init; }
    public required FakeFadeService Fade { get; init; }
    public required Parlour Parlour { get; init; }
    public required ActionCamera Camera { get; init; }
    public required MiniGameController Game { get; init; }

    protected override void OnStart() => Offer();

    void Offer()
    {
        foreach (var button in UI.RecipeButtons) button.OnSelected += HandleSelectedRecipe;
        Run(UI.ShowAllButtons);
    }

    /// <summary>Opens the recipe. Only the first choice counts.</summary>
    void HandleSelectedRecipe(IceCreamRecipe recipe)
    {
        foreach (var button in UI.RecipeButtons) button.OnSelected -= HandleSelectedRecipe;
        AudioController.PlaySound("ice-cream-recipe");
        Run(() => Open(recipe));
    }

    async Task Open(IceCreamRecipe recipe)
    {
        await Task.WhenAll(FadeIn(), UI.HideAllButtons());
        var missions = SpawnMission(recipe);
        for (var i = 0; i < FramesBehindFade; i++) await Delay.Seconds(0);
        await Fade.FadeOut();
        if (missions != null) missions.StartMissionSequence();
        else Offer();
    }

    async Task FadeIn()
    {
        await Delay.Seconds(DelayBeforeFade);
        await Fade.FadeIn();
    }

    /// <summary>Sets up the recipe. Returns null if that failed; nothing of the recipe is left then.</summary>
    MissionController? SpawnMission(IceCreamRecipe recipe)
    {
        var place = Node.Add(recipe.Name);
        try
        {
            var steps = recipe.Prepare(new(place, place.AddCanvas("Panels").Node, Camera, Game));
            var missions = new MissionController(steps) { StartOnAwake = false };
            place.Add("Missions").Add(missions);
            Parlour.Show(recipe.Name);
            return missions;
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"recipe {recipe.Name}");
            place.Destroy();
            return null;
        }
    }
}
