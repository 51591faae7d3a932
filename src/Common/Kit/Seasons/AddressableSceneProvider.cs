namespace Common.Kit.Seasons;

/// <summary>
/// Marks a scene as a game of a feast, and tells for which choice of the player <see cref="EventScene"/> opens it. A scene may have several
/// such attributes.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public abstract class AddressableSceneProviderAttribute : Attribute
{
    public abstract bool IsCanProvideScene { get; }
}

/// <summary>
/// Opens a scene for an accessory that was chosen in the workshop and is made elsewhere. Accessories are checked before all other choices.
/// </summary>
public sealed class AccessorySceneProviderAttribute(AccessoryType accessoryType) : AddressableSceneProviderAttribute
{
    const string _prevScene = nameof(Scenes.AccessorySelectType);

    public AccessoryType AccessoryType => accessoryType;

    public override bool IsCanProvideScene =>
        SceneLoaderBase.GetPreviousSceneName() == _prevScene && SceneLoaderParams.AccessoryType == accessoryType;
}

/// <summary>Opens a scene for a dish of the fresh bar.</summary>
public sealed class HealthyBarSceneProviderAttribute(DishType dishType) : AddressableSceneProviderAttribute
{
    public DishType DishType => dishType;

    public override bool IsCanProvideScene => Preferences.GetInt(PickedDish.Key, -1) == (int)dishType;
}

/// <summary>Opens a scene for a dish that the fresh bar has only at Halloween or in winter.</summary>
public sealed class HalloweenSceneProviderAttribute(Dishes dishType) : AddressableSceneProviderAttribute
{
    public Dishes DishType => dishType;

    /// <summary>Whether the game leaves room for an advertisement.</summary>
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
