/*
 * Shows the delete button only on the centred picture, and only if the bank allows it to be
 * deleted. A press keeps that picture's id and opens the question; a yes deletes the kept id
 * through the bank and then closes the gap in the list.
 */
namespace Game.MiniGames.Fashion.Collections;

/// <summary>Deletes the picture in the middle, after a question.</summary>
sealed class TileDeleter : Component
{
    int _currentID;

    public required CollectionsList _circularScrollingList { get; init; }
    public required CollectionsListBank _collectionsListBank { get; init; }
    public required CategorySetter _categorySetter { get; init; }
    public required DeleteAskPanel _deleteAskPanel { get; init; }

    protected override void OnStart()
    {
        _circularScrollingList.Changed += UpdateSelectedContent;
        _categorySetter.OnCategoryUpdated += UpdateSelectedContent;
        // The id is read at the press, not here, so the button stays right when its item gets
        // other content.
        foreach (var item in _circularScrollingList.Items) item.DeleteButton.Clicked += () => OnPress(item.ContentID);
        _deleteAskPanel.YesPressed += DeleteAskPanel_YesPressed;
        UpdateSelectedContent(); // the first pictures may have been read already
    }

    void UpdateSelectedContent()
    {
        var centred = _circularScrollingList.Centred;
        foreach (var item in _circularScrollingList.Items)
            item.DeleteButton.Node.Active = item.ContentID == centred && _collectionsListBank.IsCanDelete(centred);
    }

    void OnPress(int id)
    {
        if (!_collectionsListBank.IsCanDelete(id)) return;
        _currentID = id;
        _deleteAskPanel.Show(_collectionsListBank.GetListContent(id));
    }

    void DeleteAskPanel_YesPressed()
    {
        // Asked again, because the bank's answer may have changed while the question was open.
        if (!_collectionsListBank.IsCanDelete(_currentID)) return;
        _deleteAskPanel.Hide();
        Run(async () =>
        {
            // If the bank reports no deletion, the list stays as it is.
            if (await _collectionsListBank.Delete(_currentID)) _circularScrollingList.CloseGap(_currentID);
        });
    }
}
