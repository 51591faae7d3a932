using Game.MiniGames.Kitchen.Popcorn.Bucket;

namespace Game.MiniGames.Kitchen.Popcorn.Missions;

/// <summary>Lets the child open any category, as often as it likes, and put what it likes onto and beside its bucket.</summary>
sealed class CustomizePopCornBucketMission(CookingPopCornPanelsController panels, PopCornBucketConstructor constructor) : GuidedMission
{
    /// <summary>The seconds until the green button shows: at the beginning, in a category, and after one.</summary>
    const float FirstPatience = 5, ItemPatience = 3, NextPatience = 1;

    protected override async Task Play()
    {
        constructor.ShowBucketToCustomize();
        var patience = FirstPatience;
        while (await panels.ChooseCategory(patience, Hints) is { } type)
        {
            constructor.VisualizeCameraSelectedCustomType(type);
            await panels.Customize(type, ItemPatience, Hints, constructor.ChangeCustomizeByType);
            constructor.VisualizeCameraToDefault();
            patience = NextPatience;
        }
    }
}
