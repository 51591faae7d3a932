namespace Game.MiniGames.Fashion.Collections;

/// <summary>The contents of the collection that is shown.</summary>
sealed class CollectionsListBank : Component
{
    CollectionDataProvider? current;
    int loads;
    bool isReading;

    /// <summary>The collection on the ledge; None until the first one has been read.</summary>
    public CollectionType CollectionType => current?.CollectionType ?? CollectionType.None;

    public int DataLenght => current?.DataLength ?? 0;

    public int GetListLength() => current?.Length ?? 0;

    public object GetListContent(int index) => current!.GetContent(index);

    /// <summary>
    /// Whether a picture can be deleted. While another collection is being read, the numbers on the ledge no longer fit, so nothing can be.
    /// </summary>
    public bool IsCanDelete(int index) => !isReading && current?.IsContainElement(index) == true;

    /// <summary>Reads a collection. The one before stays on the ledge until then.</summary>
    /// <returns>False if another collection was asked for meanwhile.</returns>
    public async Task<bool> SetCollection(CollectionType type)
    {
        var wanted = Array.Find(CollectionDataProvider.All, provider => provider.CollectionType == type)
            ?? throw new ArgumentException($"The gallery has no place for {type}.");
        return await Load(wanted);
    }

    /// <summary>Deletes a picture for good.</summary>
    public Task<bool> Delete(int index)
    {
        SpritesRepository.RemoveAt(current!.CollectionType, index, current.PictureAt(index)).Forget($"deleting from {CollectionType}");
        return Load(current);
    }

    async Task<bool> Load(CollectionDataProvider provider)
    {
        var load = ++loads;
        isReading = true;
        var pictures = await Task.Run(() => SpritesRepository.GetFromRepository(provider.CollectionType));
        if (load != loads || !IsLive)
        {
            foreach (var picture in pictures) picture.Dispose();
            return false;
        }
        isReading = false;
        if (current != provider) current?.UnloadData();
        current = provider;
        provider.LoadData(pictures);
        return true;
    }

    protected override void OnDestroy() => current?.UnloadData();
}
