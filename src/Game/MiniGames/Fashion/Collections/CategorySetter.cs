/*
 * Switches the gallery's collection: SetCategory notes the type at once, but the list and the
 * listeners follow only when the bank has read the pictures.
 */
namespace Game.MiniGames.Fashion.Collections;

/// <summary>Changes the collection that is shown.</summary>
sealed class CategorySetter : Component
{
    public event Action? OnCategoryUpdated;

    public required CollectionsListBank _collectionsListBank { get; init; }
    public required CollectionsList List { get; init; }

    public CollectionType CollectionType { get; private set; }

    public void SetCategory(CollectionType type)
    {
        (CollectionType, StaticData.SelectedCollection) = (type, type);
        Run(async () =>
        {
            // After two quick choices the earlier read returns false, so only the later one
            // reaches the ledge.
            if (!await _collectionsListBank.SetCollection(type)) return;
            Log.Info($"Data lenght {_collectionsListBank.DataLenght}");
            List.ShowNewest();
            OnCategoryUpdated?.Invoke();
        });
    }
}
