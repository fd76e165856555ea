/*
 * Checks that KoreanParticles.Choose keeps, from a written pair such as 이(가), the form that fits
 * the sound before it: 가 after the vowel of 골드, 이 after the final consonant of 보석.
 */
namespace ROzuredura.Tests.Rules.Tables;

public sealed class KoreanParticlesTests
{
    /// <summary>
    /// Quotation marks before a pair are skipped. A final ㄹ takes 로 like a vowel, and 77 counts as
    /// it is read, ending in 칠. Brackets that form no pair stay.
    /// </summary>
    [Theory]
    [InlineData("골드이(가) 모자라요", "골드가 모자라요")]
    [InlineData("보석이(가) 모자라요", "보석이 모자라요")]
    [InlineData("\"취소\"을(를) 눌러 주세요.", "\"취소\"를 눌러 주세요.")]
    [InlineData("\"확인\"을(를) 눌러 주세요.", "\"확인\"을 눌러 주세요.")]
    [InlineData("불씨 협곡으로(로) 가는 길", "불씨 협곡으로 가는 길")]
    [InlineData("노을섬의 이름을 말랑콩떡으로(로), 이슬로 바꿀까요?", "노을섬의 이름을 말랑콩떡으로, 이슬로 바꿀까요?")]
    [InlineData("별비늘으로(로)", "별비늘로")]
    [InlineData("비스킷77과(와) 함께", "비스킷77과 함께")]
    [InlineData("Wren은(는), Ella은(는)", "Wren은, Ella는")]
    [InlineData("알 (세 개)", "알 (세 개)")]
    public void The_particle_that_fits_stays(string text, string expected) => Assert.Equal(expected, KoreanParticles.Choose(text));
}
