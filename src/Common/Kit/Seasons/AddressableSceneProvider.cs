namespace Common.Kit.Seasons;

/// <summary>
/// Makes a scene a game of a feast, and says by which choice of the player <see cref="EventScene"/> opens it. A scene may have several.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public abstract class AddressableSceneProviderAttribute : Attribute
{
    public abstract bool IsCanProvideScene { get; }
}

/// <summary>An accessory that was chosen in the workshop and is made elsewhere. These are asked first.</summary>
public sealed class AccessorySceneProviderAttribute(AccessoryType accessoryType) : AddressableSceneProviderAttribute
{
    const string _prevScene = nameof(Scenes.AccessorySelectType);

    public AccessoryType AccessoryType => accessoryType;

    public override bool IsCanProvideScene =>
        SceneLoaderBase.GetPreviousSceneName() == _prevScene && SceneLoaderParams.AccessoryType == accessoryType;
}

/// <summary>A dish of the fresh bar.</summary>
public sealed class HealthyBarSceneProviderAttribute(DishType dishType) : AddressableSceneProviderAttribute
{
    public DishType DishType => dishType;

    public override bool IsCanProvideScene => Preferences.GetInt(PickedDish.Key, -1) == (int)dishType;
}

/// <summary>A dish that the fresh bar has only at Halloween or in winter.</summary>
public sealed class HalloweenSceneProviderAttribute(Dishes dishType) : AddressableSceneProviderAttribute
{
    public Dishes DishType => dishType;

    /// <summary>The games of the feasts leave no room for an advertisement, unless one says so.</summary>
    public bool NeedBaner { get; init; }

    public override bool IsCanProvideScene
    {
        get
        {
            if (!NeedBaner) AdsManager.HideSmallBanner();
            return Preferences.GetInt(HalloweenDishKeys.SelectedDishKey, -1) == (int)dishType;
        }
    }
}
