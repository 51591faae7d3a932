/*
 * Ties a photo camera, a list of cards and the saved album together. Shooting or confirming a card
 * changes the album on the disk, and Open then reads it anew, so the cards are always refreshed
 * from what is saved. The pictures field holds the loaded photos that the cards show. The book is
 * separate and only turns its fixed pages.
 */
namespace Yard.GameKit;

/// <summary>
/// Takes photos of a spinning toy into an album, which stays on the disk. A confirmed card is thrown away. The book beside it can be
/// leafed through.
/// </summary>
public sealed class AlbumYard : Scene
{
    /// <summary>
    /// Photographing, reading and removing all use this one collection; a photo saved under another
    /// would not show among the cards.
    /// </summary>
    const CollectionType Album = CollectionType.PhotoRoom;

    static readonly string[] pages = ["red-heart", "sun", "cherry-blossom", "crown", "tulip"];

    /// <summary>
    /// The photos loaded by the last Open, which the next Open disposes of before it replaces them.
    /// </summary>
    Picture[] pictures = [];

    protected override void Build()
    {
        var view = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3EE") }).Node;
        var toy = Root.Add("Toy", new(0, 3.2f));
        toy.Scale = new(8);
        toy.Add(new Sprite("icons/teddy-bear"));
        toy.TurnBy(360, 6).With(Ease.Linear).Loop();

        // A second camera that starts at the toy's place and has its own background; the
        // photographer sits on its node.
        var lens = Root.Add("Lens", toy.Position).Add(new Camera { Background = Color.Hex("#BDE7FF"), Size = 1.8f, DrawOrder = -1 });
        var photographer = lens.Node.Add(
            new PhotoCamera
            {
                CollectionType = Album, Size = (420, 420),
                PhotoCollectEffect = Root.Add("Effect").Add<PhotoCollectEffect>()
            });
        var book = Book.AddTo(Root, new(-6, 2.9f));
        book.Node.Scale = new(0.62f);
        book.Pages = [.. pages.Select(page => Picture.Load("icons/" + page))];
        var canvas = Root.AddCanvas().Node;
        canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/back", position: new(690, -100), at: At.TopLeft,
            name: "PageBack", clicked: () => book.TurnBack().Forget());
        canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/next", position: new(690, -260), at: At.TopLeft,
            name: "PageOn", clicked: () => book.TurnOn().Forget());
        // The callback reads the field when a card is filled, not the array of this moment, so it
        // sees the photos of the latest Open.
        var cards = CardList.AddTo(canvas, 0, (card, number) => card.Picture = pictures[number], new(460, 480), new(0, -210));
        void Open()
        {
            // On the first call the array is empty and nothing is disposed. The count is set last,
            // once the new array is in place for the cards to read.
            foreach (var picture in pictures) picture.Dispose();
            pictures = SpritesRepository.GetFromRepository(Album);
            cards.Count = pictures.Length;
        }
        // The number of a card is also the number of its photo in the album. Removing one moves
        // the later ones up, so everything is loaded again.
        cards.OnConfirmed += number =>
        {
            SpritesRepository.RemoveAt(Album, number);
            Open();
        };
        canvas.AddButton("ui/buttons/round-primary", "ui/symbols/camera", position: new(-140, -140), at: At.TopRight,
            name: "Shoot", clicked: () =>
        {
            // The list is loaded again before scrolling, so that the last index is that of the
            // album as it is now: with three photos, 2.
            photographer.TryToDoPhoto();
            Open();
            cards.ScrollTo(pictures.Length - 1);
        });
        Root.Add(new Player(() =>
        {
            Open();
            return Task.CompletedTask;
        }));
    }
}
